import { Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** A megaphone. */
export const EmptyCampaigns = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path stroke={paint.sun} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" d="M48 18l4-2.5M50 27h4.5M48 36l4 2.5" />
    <Path fill={paint.dark} d="M18 34h7l2.5 11a2 2 0 0 1-2 2.5h-3.3a2 2 0 0 1-2-1.6Z" />
    <Rect x={10} y={20} width={15} height={15} rx={4} fill={paint.fresh} />
    <Path fill={paint.green} d="M23 20c7 0 13-3 18-8v31c-5-5-11-8-18-8Z" />
    <Rect x={39.5} y={10} width={5} height={35} rx={2.5} fill={paint.deep} />
  </Canvas>
);
