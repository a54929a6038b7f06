import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Clock } from './parts/Clock';
import { paint } from './parts/paint';
import { Shop } from './parts/Shop';
import { Sprig } from './parts/Sprig';

/** The shop with its shutter down; the clock says that it can still be opened again. */
export const AccountDeactivated = (props: PictureProps) => (
  <Canvas field={[220, 180]} {...props}>
    <Backdrop x={110} y={166} scale={0.76} />
    <Sprig x={38} y={166} turn={-8} color={paint.mint} shade={paint.sage} />
    <Shop x={110} y={166} scale={1.15} closed />
    <Clock x={168} y={134} r={23} color={paint.clay} />
  </Canvas>
);
