import { Circle, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** A megaphone, to tell others. */
export const EmptyReferrals = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path fill={paint.sage} d="M19 35h8l3 11a2 2 0 0 1-2 2.5h-3.5a2 2 0 0 1-2-1.5Z" />
    <Path fill={paint.green} d="M14 24h11v13H14a4 4 0 0 1-4-4v-5a4 4 0 0 1 4-4Z" />
    <Path fill={paint.fresh} d="M25 24l16-9v31l-16-9Z" />
    <Path fill={paint.deep} d="M41 14a2 2 0 0 1 2-2 2 2 0 0 1 2 2v33a2 2 0 0 1-4 0Z" />
    <Path stroke={paint.clay} strokeWidth={2.6} strokeLinecap="round" d="M49 24l4-3M50 30.5h5M49 37l4 3" />
    <Circle cx={17} cy={30.5} r={1.8} fill={paint.white} />
  </Canvas>
);
