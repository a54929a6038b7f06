import { Circle, G, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { Coin } from './parts/Coin';
import { paint } from './parts/paint';
import { Sparkle } from './parts/Sparkle';
import { Tick } from './parts/Tick';

const keys = [0, 1, 2].flatMap((row) => [0, 1, 2].map((column) => [14 + column * 19, 62 + row * 15] as const));

/** A payment terminal that has just confirmed a transfer. */
export const Terminal = (props: PictureProps) => (
  <Canvas field={[326, 180]} fills {...props}>
    <Rect width={326} height={180} rx={8} fill={paint.ground} />
    <Circle cx={163} cy={112} r={88} fill={paint.mist} />
    <Path fill={paint.mint} d="M0 160H326V172a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8Z" />
    <G transform="translate(124 34)">
      <Path fill={paint.white} d="M14-22h50v34H14Z" />
      <Path stroke={paint.mint} strokeWidth={3} strokeLinecap="round" d="M22-13h24M22-5h32" />
      <Rect width={78} height={128} rx={12} fill={paint.deep} />
      <Rect x={8} y={10} width={62} height={42} rx={5} fill={paint.white} />
      <Tick x={39} y={31} r={11} />
      {keys.map(([x, y]) => <Rect key={`${x}-${y}`} x={x - 2} y={y} width={14} height={9} rx={2.5} fill={paint.sage} />)}
      <Rect x={12} y={108} width={34} height={9} rx={2.5} fill={paint.fresh} />
      <Rect x={50} y={108} width={14} height={9} rx={2.5} fill={paint.clay} />
    </G>
    <Card x={222} y={58} width={74} height={44} r={8}>
      <Path stroke={paint.green} strokeWidth={4} strokeLinecap="round" d="M12 16h30" />
      <Path stroke={paint.mint} strokeWidth={4} strokeLinecap="round" d="M12 29h48" />
    </Card>
    <Coin x={72} y={92} r={20} />
    <Sparkle x={98} y={46} size={8} />
    <Sparkle x={232} y={136} size={6} color={paint.fresh} />
  </Canvas>
);
