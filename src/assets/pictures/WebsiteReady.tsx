import { Path, Rect } from 'react-native-svg';
import { Awning } from './parts/Awning';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Confetti } from './parts/Confetti';
import { Jar, Shirt, Tote } from './parts/Goods';
import { paint } from './parts/paint';
import { Tick } from './parts/Tick';

/** The web shop stands open on a laptop. */
export const WebsiteReady = (props: PictureProps) => (
  <Canvas field={[186, 170]} {...props}>
    <Backdrop x={93} y={154} scale={0.68} />
    <Confetti x={93} y={50} scale={0.85} />
    <Rect x={32} y={52} width={122} height={90} rx={9} fill={paint.deep} />
    <Rect x={37} y={57} width={112} height={80} rx={5} fill={paint.white} />
    <Rect x={44} y={88} width={28} height={30} rx={5} fill={paint.ground} />
    <Rect x={79} y={88} width={28} height={30} rx={5} fill={paint.cream} />
    <Rect x={114} y={88} width={28} height={30} rx={5} fill={paint.ground} />
    <Shirt x={58} y={103} scale={0.8} />
    <Jar x={93} y={103} scale={0.8} />
    <Tote x={128} y={102} scale={0.8} />
    <Path stroke={paint.mint} strokeWidth={4} strokeLinecap="round" d="M46 126h18M81 126h18M116 126h18" />
    <Awning x={37} y={60} stripes={9} stripe={12.44} drop={9} />
    <Path fill={paint.sage} d="M18 142h150v4a8 8 0 0 1-8 8H26a8 8 0 0 1-8-8Z" />
    <Path fill={paint.green} d="M78 142h30a5 5 0 0 1-5 4H83a5 5 0 0 1-5-4Z" />
    <Tick x={152} y={58} r={15} />
  </Canvas>
);
