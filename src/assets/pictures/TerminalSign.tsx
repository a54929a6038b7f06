import { Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** The payment terminal in small, beside its name. */
export const TerminalSign = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path fill={paint.white} d="M22 9h16v12H22Z" />
    <Path stroke={paint.sage} strokeWidth={2} strokeLinecap="round" d="M26 13h8" />
    <Rect x={17} y={16} width={26} height={34} rx={5} fill={paint.green} />
    <Rect x={21} y={20} width={18} height={11} rx={2} fill={paint.white} />
    <Path stroke={paint.green} strokeWidth={2.2} strokeLinecap="round" strokeLinejoin="round" d="M26.5 25.5l2.5 2.5 4.5-5" />
    <Path stroke={paint.mint} strokeWidth={3.4} strokeLinecap="round" d="M23.5 37v.01M30 37v.01M36.5 37v.01M23.5 43.5v.01M30 43.5v.01" />
    <Path stroke={paint.sun} strokeWidth={3.4} strokeLinecap="round" d="M36.5 43.5v.01" />
  </Canvas>
);
