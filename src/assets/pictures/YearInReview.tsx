import { Circle, G, Path } from 'react-native-svg';
import { Bars } from './parts/Bars';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { Coin } from './parts/Coin';
import { paint } from './parts/paint';
import { Sparkle } from './parts/Sparkle';

/** A year's sales with a medal, among stars; made for a dark ground. */
export const YearInReview = (props: PictureProps) => (
  <Canvas field={[96, 96]} {...props}>
    <Circle cx={48} cy={50} r={40} fill={paint.shine} />
    <Card x={18} y={24} width={56} height={50} r={8} turn={5}>
      <Bars x={11} y={41} step={11.5} width={6} heights={[7, 12, 18, 26]} />
    </Card>
    <G transform="translate(22 60)">
      <Path fill={paint.clay} d="M-7 6l-4 18 7-3 5 6 4-18ZM7 6l4 18-7-3-5 6-4-18Z" />
      <Coin x={0} y={0} r={12} />
    </G>
    <Sparkle x={78} y={18} size={9} />
    <Sparkle x={16} y={22} size={6} color={paint.white} />
    <Sparkle x={84} y={74} size={6} color={paint.amber} />
  </Canvas>
);
