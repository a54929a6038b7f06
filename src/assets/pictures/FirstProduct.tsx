import { Path, Rect } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Burst } from './parts/Burst';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Confetti } from './parts/Confetti';
import { Shirt } from './parts/Goods';
import { paint } from './parts/paint';
import { Sprig } from './parts/Sprig';
import { Tick } from './parts/Tick';

/** The first thing on sale rises from its parcel. */
export const FirstProduct = (props: PictureProps) => (
  <Canvas field={[213, 213]} {...props}>
    <Backdrop x={106} y={194} scale={0.78} />
    <Confetti x={106} y={70} scale={0.96} />
    <Sprig x={36} y={194} scale={0.9} turn={-8} />
    <Sprig x={178} y={194} scale={0.9} turn={8} />
    <Path fill={paint.clay} d="M66 122h80l10 18H56Z" />
    <Burst x={106} y={104} r={40} />
    <Shirt x={106} y={110} scale={3.2} />
    <Path
      fill={paint.cream}
      d="M66 122l-10 18-20-6a3 3 0 0 1-1.7-4.4L41 118.5a4 4 0 0 1 4.5-1.8ZM146 122l10 18 20-6a3 3 0 0 0 1.7-4.4L171 118.5a4 4 0 0 0-4.5-1.8Z"
    />
    <Path fill={paint.sun} d="M56 140h100v48a6 6 0 0 1-6 6H62a6 6 0 0 1-6-6Z" />
    <Path fill={paint.warmShade} d="M130 140h26v48a6 6 0 0 1-6 6h-32c10-14 15-32 12-54Z" />
    <Rect x={68} y={172} width={28} height={10} rx={3} fill={paint.green} />
    <Tick x={154} y={148} r={15} />
  </Canvas>
);
