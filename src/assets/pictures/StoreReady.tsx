import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Confetti } from './parts/Confetti';
import { Parcel } from './parts/Parcel';
import { Shop } from './parts/Shop';
import { Sprig } from './parts/Sprig';
import { Tick } from './parts/Tick';

/** The shop on its first day. */
export const StoreReady = (props: PictureProps) => (
  <Canvas field={[238, 200]} {...props}>
    <Backdrop x={119} y={186} scale={0.84} />
    <Confetti x={119} y={62} />
    <Sprig x={40} y={185} scale={0.95} turn={-6} />
    <Shop x={119} y={186} scale={1.25} />
    <Parcel x={196} y={188} scale={0.8} />
    <Tick x={184} y={72} r={17} />
  </Canvas>
);
