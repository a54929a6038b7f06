import { Circle, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** A delivery van. */
export const EmptyShipping = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path stroke={paint.mint} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" d="M6 27h5M4 33h6" />
    <Rect x={14} y={20} width={21} height={21} rx={3} fill={paint.green} />
    <Path stroke={paint.shine} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" d="M19 26h9" />
    <Path fill={paint.fresh} d="M35 26h7a3 3 0 0 1 2.5 1.3l4 6a3 3 0 0 1 .5 1.7V39a2 2 0 0 1-2 2H35Z" />
    <Path fill={paint.mist} d="M38 29h3.7a1 1 0 0 1 .8.4l2.8 4.6H38Z" />
    <Circle cx={22} cy={42} r={4.5} fill={paint.deep} />
    <Circle cx={22} cy={42} r={1.6} fill={paint.white} />
    <Circle cx={41} cy={42} r={4.5} fill={paint.deep} />
    <Circle cx={41} cy={42} r={1.6} fill={paint.white} />
  </Canvas>
);
