import { G, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** A plug out of its socket. */
export const LoadFailed = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path stroke={paint.deep} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" d="M5 40c6 0 6-5 10-8" />
    <Path stroke={paint.deep} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" d="M55 20c-6 0-6 5-10 8" />
    <G transform="rotate(-38 30 30)">
      <Rect x={11} y={22.5} width={13} height={15} rx={4} fill={paint.green} />
      <Path stroke={paint.deep} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" d="M25 27h4M25 33h4" />
      <Rect x={36} y={22.5} width={13} height={15} rx={4} fill={paint.fresh} />
      <Rect x={34} y={22.5} width={5} height={15} rx={2} fill={paint.dark} />
    </G>
    <Path stroke={paint.clay} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" d="M24 15l-2-4M31 13V8.5M36 45l2 4M29 47v4.5" />
  </Canvas>
);
