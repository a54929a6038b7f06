import { Circle, Path } from 'react-native-svg';
import { Bars } from './parts/Bars';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { Coin } from './parts/Coin';
import { paint } from './parts/paint';

/** Sales that rise. */
export const SalesInsight = (props: PictureProps) => (
  <Canvas field={[80, 80]} {...props}>
    <Circle cx={40} cy={40} r={38} fill={paint.ground} />
    <Card x={14} y={20} width={48} height={42} r={7}>
      <Bars x={9} y={35} step={10} width={5} heights={[4, 8, 12, 18]} />
      <Path stroke={paint.clay} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" d="M8 22l10-5 9 1 11-9" />
    </Card>
    <Coin x={62} y={20} r={10} />
  </Canvas>
);
