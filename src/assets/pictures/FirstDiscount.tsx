import { Path } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Confetti } from './parts/Confetti';
import { Tote } from './parts/Goods';
import { paint } from './parts/paint';
import { PriceTag } from './parts/PriceTag';
import { Sprig } from './parts/Sprig';

/** A reduced price hangs on the first bag. */
export const FirstDiscount = (props: PictureProps) => (
  <Canvas field={[213, 213]} {...props}>
    <Backdrop x={106} y={194} scale={0.78} />
    <Confetti x={106} y={70} scale={0.96} />
    <Sprig x={36} y={194} scale={0.9} turn={-8} />
    <Tote x={96} y={143} scale={4.6} />
    <Path stroke={paint.deep} strokeWidth={2.5} strokeLinecap="round" d="M117 100c10-14 28-12 31 3" />
    <PriceTag x={148} y={106} scale={0.86} turn={12} />
  </Canvas>
);
