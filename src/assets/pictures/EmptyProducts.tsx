import { Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** An open parcel with nothing in it. */
export const EmptyProducts = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path stroke={paint.sage} strokeWidth={2} strokeLinecap="round" d="M30 18v-6M22.5 19l-3-4.5M37.5 19l3-4.5" />
    <Path fill={paint.clay} d="M18 24h24l3 7H15Z" />
    <Path fill={paint.cream} d="M18 24l-3 7-6.2-1.8a1 1 0 0 1-.6-1.5l3-4.7a2 2 0 0 1 1.7-.9ZM42 24l3 7 6.2-1.8a1 1 0 0 0 .6-1.5l-3-4.7a2 2 0 0 0-1.7-.9Z" />
    <Path fill={paint.sun} d="M15 31h30v14a3 3 0 0 1-3 3H18a3 3 0 0 1-3-3Z" />
    <Path fill={paint.warmShade} d="M37 31h8v14a3 3 0 0 1-3 3h-9c3.5-4 5-9.5 4-17Z" />
    <Rect x={19} y={40} width={9} height={4} rx={1.5} fill={paint.green} />
  </Canvas>
);
