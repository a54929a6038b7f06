import { Circle, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** A staff badge on its cord. */
export const EmptyStaff = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path stroke={paint.green} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" d="M22 5l6 13M38 5l-6 13" />
    <Rect x={17} y={19} width={26} height={32} rx={4} fill={paint.shade} transform="translate(0 2)" />
    <Rect x={17} y={19} width={26} height={32} rx={4} fill={paint.white} />
    <Rect x={26} y={16} width={8} height={6} rx={2} fill={paint.deep} />
    <Path fill={paint.green} d="M21 44c0-6 3-9 9-9s9 3 9 9Z" />
    <Circle cx={30} cy={31} r={4.5} fill={paint.chestnut} />
    <Path fill={paint.hair} d="M25.2 30.5c-.5-7 10.1-7 9.6 0-2-3-6.5-3-9.6 0Z" />
    <Path stroke={paint.mint} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" d="M25 47h10" />
  </Canvas>
);
