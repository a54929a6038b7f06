import { Circle, G, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { paint } from './parts/paint';
import { PriceTag } from './parts/PriceTag';
import { Sparkle } from './parts/Sparkle';

/** A website in new colours, at a lower price; made for a green ground. */
export const ThemesOnSale = (props: PictureProps) => (
  <Canvas field={[96, 96]} {...props}>
    <Circle cx={46} cy={50} r={42} fill={paint.shine} />
    <Card x={10} y={24} width={62} height={54} r={7} turn={-4}>
      <Path fill={paint.deep} d="M7 0h48a7 7 0 0 1 7 7v4H0V7a7 7 0 0 1 7-7Z" />
      <Circle cx={7} cy={5.5} r={1.6} fill={paint.clay} />
      <Circle cx={12.5} cy={5.5} r={1.6} fill={paint.sun} />
      <Rect x={6} y={16} width={50} height={15} rx={3} fill={paint.sage} />
      <Rect x={6} y={35} width={14} height={13} rx={3} fill={paint.sun} />
      <Rect x={24} y={35} width={14} height={13} rx={3} fill={paint.clay} />
      <Rect x={42} y={35} width={14} height={13} rx={3} fill={paint.mint} />
    </Card>
    <G>
      <PriceTag x={74} y={44} scale={0.46} turn={14} />
    </G>
    <Sparkle x={82} y={20} size={8} />
    <Sparkle x={16} y={14} size={5} color={paint.white} />
    <Sparkle x={24} y={88} size={5} color={paint.amber} />
  </Canvas>
);
