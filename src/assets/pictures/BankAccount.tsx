import { Backdrop } from './parts/Backdrop';
import { Bank } from './parts/Bank';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Coin } from './parts/Coin';
import { Sprig } from './parts/Sprig';

/** The bank where a shop's money goes. */
export const BankAccount = (props: PictureProps) => (
  <Canvas field={[180, 130]} {...props}>
    <Backdrop x={90} y={120} scale={0.54} />
    <Sprig x={30} y={120} scale={0.7} turn={-6} />
    <Bank x={90} y={120} scale={1.05} />
    <Coin x={150} y={104} r={14} />
    <Coin x={136} y={112} r={9} />
  </Canvas>
);
