import { Circle, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { paint } from './parts/paint';
import { Tick } from './parts/Tick';

/** An identity card that was checked; made for a green ground. */
export const IdentityCard = (props: PictureProps) => (
  <Canvas field={[58, 58]} {...props}>
    <Circle cx={29} cy={29} r={28} fill={paint.shine} />
    <Card x={7} y={16} width={42} height={28} r={5} turn={-5}>
      <Rect x={5} y={5} width={13} height={15} rx={3} fill={paint.mist} />
      <Circle cx={11.5} cy={10.5} r={3} fill={paint.green} />
      <Path fill={paint.green} d="M6 20c0-4 2.4-6 5.5-6s5.5 2 5.5 6Z" />
      <Path stroke={paint.mint} strokeWidth={2.6} strokeLinecap="round" d="M23 8h13M23 13.5h10M23 19h6" />
    </Card>
    <Tick x={44} y={42} r={8} />
  </Canvas>
);
