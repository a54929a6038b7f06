/*
 * Draws a coupon standing in an open envelope. Paint order makes the depth: the dark back comes
 * first, the tilted coupon next, and the green front and its lighter flap last, so that they hide
 * the coupon's lower end. The row of dots on the coupon is a dashed line whose .1 dashes grow
 * round caps, one every 8.6 units.
 */
import { G, Path } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Confetti } from './parts/Confetti';
import { paint } from './parts/paint';
import { Sprig } from './parts/Sprig';

/**
 * Drawn around its own 0 0, so the group turns it about that point before moving it to 106 94. The
 * arcs of radius 11 bend inwards and cut a notch into either side.
 */
const coupon = 'M-54-32H54a7 7 0 0 1 7 7V-11a11 11 0 0 0 0 22V80H-61V11a11 11 0 0 0 0-22V-25a7 7 0 0 1 7-7Z';

/** The first coupon, in the envelope that takes it to the customers. */
export const FirstCoupon = (props: PictureProps) => (
  <Canvas field={[213, 213]} {...props}>
    <Backdrop x={106} y={194} scale={0.78} />
    <Confetti x={106} y={66} scale={0.96} />
    <Sprig x={178} y={194} scale={0.9} turn={8} />
    <Path fill={paint.dark} d="M37 122a6 6 0 0 1 2.5-4.9L101 74a9 9 0 0 1 10 0l61.5 43.1a6 6 0 0 1 2.5 4.9v66H37Z" />
    <G transform="translate(106 94) rotate(-5)">
      <Path fill={paint.sun} d={coupon} />
      <Path stroke={paint.white} strokeWidth={3.5} strokeLinecap="round" strokeDasharray=".1 8.5" d="M30-24V62" />
      <Path stroke={paint.clay} strokeWidth={6.5} strokeLinecap="round" d="M0-16L-24 12M-24-13v.01M0 9v.01" />
    </G>
    <Path fill={paint.green} d="M37 126a4 4 0 0 1 6.2-3.3L99 159a13 13 0 0 0 14 0l55.8-36.3A4 4 0 0 1 175 126v61a7 7 0 0 1-7 7H44a7 7 0 0 1-7-7Z" />
    <Path fill={paint.fresh} d="M39 192l55-36 5 3a13 13 0 0 0 14 0l5-3 55 36a7 7 0 0 1-5 2H44a7 7 0 0 1-5-2Z" />
  </Canvas>
);
