import { G, Path, Rect } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Coin } from './parts/Coin';
import { Confetti } from './parts/Confetti';
import { paint } from './parts/paint';
import { Sparkle } from './parts/Sparkle';

/** A present that opens: the lid flies off, and money comes out. */
export const CelebrationBox = (props: PictureProps) => (
  <Canvas field={[213, 213]} {...props}>
    <Backdrop x={106} y={194} scale={0.78} />
    <Confetti x={106} y={66} scale={0.96} />
    <G transform="translate(108 66) rotate(-12)">
      <Path stroke={paint.amber} strokeWidth={6} strokeLinejoin="round" d="M0-9C-10-30-32-28-26-16-23-10-10-9 0-9 10-9 23-10 26-16 32-28 10-30 0-9Z" />
      <Rect x={-54} y={-9} width={108} height={18} rx={5} fill={paint.fresh} />
      <Rect x={-10} y={-9} width={20} height={18} fill={paint.amber} />
    </G>
    <Path fill={paint.deep} d="M58 136a6 6 0 0 1 6-6h84a6 6 0 0 1 6 6v10H58Z" />
    <Coin x={84} y={128} r={16} />
    <Coin x={126} y={124} r={19} />
    <Coin x={103} y={102} r={14} />
    <Sparkle x={142} y={92} size={10} color={paint.amber} />
    <Sparkle x={70} y={100} size={8} color={paint.clay} />
    <Path fill={paint.green} d="M58 140h96v48a6 6 0 0 1-6 6H64a6 6 0 0 1-6-6Z" />
    <Path fill={paint.shade} d="M132 140h22v48a6 6 0 0 1-6 6h-28c9-14 13-32 12-54Z" />
    <Rect x={96} y={140} width={20} height={54} fill={paint.sun} />
  </Canvas>
);
