import { Path, Rect } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { Confetti } from './parts/Confetti';
import { paint } from './parts/paint';
import { Person } from './parts/Person';
import { Tick } from './parts/Tick';

/** A new account: a merchant's card, ticked. */
export const AccountCreated = (props: PictureProps) => (
  <Canvas field={[238, 200]} {...props}>
    <Backdrop x={119} y={186} scale={0.84} />
    <Confetti x={119} y={62} />
    <Card x={66} y={38} width={106} height={144} r={16}>
      <Path fill={paint.mist} d="M16 0h74a16 16 0 0 1 16 16v80H0V16A16 16 0 0 1 16 0Z" />
      <Person x={53} y={66} scale={1} skin="chestnut" top={paint.green} />
      <Path fill={paint.white} d="M0 96h106v32a16 16 0 0 1-16 16H16a16 16 0 0 1-16-16Z" />
      <Rect x={22} y={108} width={62} height={8} rx={4} fill={paint.mint} />
      <Rect x={34} y={122} width={38} height={7} rx={3.5} fill={paint.mist} />
    </Card>
    <Tick x={172} y={134} r={18} />
  </Canvas>
);
