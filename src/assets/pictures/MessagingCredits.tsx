import { Path } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Coin } from './parts/Coin';
import { paint } from './parts/paint';
import { Sparkle } from './parts/Sparkle';

/** Messages, and the money that they are sent with. */
export const MessagingCredits = (props: PictureProps) => (
  <Canvas field={[180, 130]} {...props}>
    <Backdrop x={90} y={120} scale={0.54} />
    <Path fill={paint.mint} d="M84 22h50a10 10 0 0 1 10 10v26a10 10 0 0 1-10 10h-2v13l-14-13H84a10 10 0 0 1-10-10V32a10 10 0 0 1 10-10Z" />
    <Path fill={paint.shade} d="M44 49h58a11 11 0 0 1 11 11v30a11 11 0 0 1-11 11H64l-16 14v-14h-4a11 11 0 0 1-11-11V60a11 11 0 0 1 11-11Z" />
    <Path fill={paint.green} d="M44 45h58a11 11 0 0 1 11 11v30a11 11 0 0 1-11 11H64l-16 14V97h-4a11 11 0 0 1-11-11V56a11 11 0 0 1 11-11Z" />
    <Path stroke={paint.white} strokeWidth={5} strokeLinecap="round" d="M49 63h48M49 78h30" />
    <Coin x={126} y={104} r={16} />
    <Coin x={146} y={110} r={11} />
    <Coin x={132} y={84} r={11} />
    <Sparkle x={156} y={40} size={8} />
    <Sparkle x={24} y={38} size={6} color={paint.sage} />
  </Canvas>
);
