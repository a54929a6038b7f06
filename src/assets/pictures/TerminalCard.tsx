import { Circle, G } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { CardReader } from './parts/CardReader';
import { Coin } from './parts/Coin';
import { paint } from './parts/paint';
import { Sparkle } from './parts/Sparkle';

/** A payment terminal, made for a green ground. */
export const TerminalCard = (props: PictureProps) => (
  <Canvas field={[110, 120]} {...props}>
    <Circle cx={58} cy={66} r={48} fill={paint.shine} />
    <G transform="rotate(7 58 66)">
      <CardReader x={32} y={28} scale={0.66} />
    </G>
    <Coin x={20} y={86} r={12} />
    <Sparkle x={98} y={30} size={9} />
    <Sparkle x={16} y={38} size={6} color={paint.white} />
  </Canvas>
);
