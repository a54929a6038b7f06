import { Circle, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** A magnifying glass over a list. */
export const EmptySearch = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Rect x={13} y={15} width={28} height={32} rx={4} fill={paint.shade} transform="translate(0 2)" />
    <Rect x={13} y={15} width={28} height={32} rx={4} fill={paint.white} />
    <Path stroke={paint.mint} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" d="M18.5 22h10M18.5 28h6M18.5 34h6M18.5 40h9" />
    <Path stroke={paint.clay} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" d="M42 41.5l6 6" />
    <Circle cx={35.5} cy={34.5} r={10.5} fill={paint.green} />
    <Circle cx={35.5} cy={34.5} r={7} fill={paint.mist} />
    <Path stroke={paint.white} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" d="M31.5 34a4 4 0 0 1 3.5-3.5" />
  </Canvas>
);
