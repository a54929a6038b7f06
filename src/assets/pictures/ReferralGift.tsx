import { Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Coin } from './parts/Coin';
import { paint } from './parts/paint';
import { Sparkle } from './parts/Sparkle';

/** A present with money in it, to be seen on light and on green ground. */
export const ReferralGift = (props: PictureProps) => (
  <Canvas field={[100, 100]} {...props}>
    <Coin x={33} y={37} r={12} />
    <Coin x={66} y={33} r={14} />
    <Coin x={49} y={22} r={11} />
    <Sparkle x={83} y={14} size={8} />
    <Sparkle x={15} y={17} size={6} color={paint.white} />
    <Path fill={paint.sun} d="M18 54h64v32a5 5 0 0 1-5 5H23a5 5 0 0 1-5-5Z" />
    <Path fill={paint.warmShade} d="M18 54h64v8H18Z" />
    <Rect x={12} y={42} width={76} height={15} rx={4} fill={paint.amber} />
    <Rect x={43} y={42} width={14} height={49} fill={paint.white} />
    <Path fill={paint.shade} d="M43 57h14v4H43Z" />
    <Path fill={paint.green} d="M50 66c3-5 11-3 9 3-1.5 4-6 7-9 9-3-2-7.5-5-9-9-2-6 6-8 9-3Z" />
  </Canvas>
);
