import { Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** An order with a warning sign on it. */
export const OrdersAttention = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Rect x={14} y={13} width={26} height={33} rx={4} fill={paint.shade} transform="translate(0 2)" />
    <Rect x={14} y={13} width={26} height={33} rx={4} fill={paint.white} />
    <Path stroke={paint.mint} strokeWidth={2.5} strokeLinecap="round" d="M19.5 20.5h12M19.5 26.5h8M19.5 32.5h5" />
    <Path
      fill={paint.amber}
      stroke={paint.white}
      strokeWidth={2}
      strokeLinejoin="round"
      d="M37.3 26.5a3 3 0 0 1 5.2 0l9.4 16.2a3 3 0 0 1-2.6 4.5H30.5a3 3 0 0 1-2.6-4.5Z"
    />
    <Path stroke={paint.white} strokeWidth={3} strokeLinecap="round" d="M39.9 32.5v5.5M39.9 42.6v.01" />
  </Canvas>
);
