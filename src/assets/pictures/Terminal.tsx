import { Circle, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { CardReader } from './parts/CardReader';
import { Coin } from './parts/Coin';
import { paint } from './parts/paint';
import { Sparkle } from './parts/Sparkle';

/** A payment terminal that has just confirmed a transfer. */
export const Terminal = (props: PictureProps) => (
  <Canvas field={[326, 180]} fills {...props}>
    <Rect width={326} height={180} rx={8} fill={paint.ground} />
    <Circle cx={163} cy={112} r={88} fill={paint.mist} />
    <Path fill={paint.mint} d="M30 160h266v20H30Z" opacity={0.6} />
    <CardReader x={124} y={34} />
    <Card x={222} y={58} width={74} height={44} r={8}>
      <Path stroke={paint.green} strokeWidth={4} strokeLinecap="round" d="M12 16h30" />
      <Path stroke={paint.mint} strokeWidth={4} strokeLinecap="round" d="M12 29h48" />
    </Card>
    <Coin x={72} y={92} r={20} />
    <Sparkle x={98} y={46} size={8} />
    <Sparkle x={232} y={136} size={6} color={paint.fresh} />
  </Canvas>
);
