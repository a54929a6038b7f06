import { G, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** A coupon. */
export const EmptyDiscounts = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <G transform="rotate(-14 30 30)">
      <Path
        fill={paint.warmShade}
        d="M13 19h34a3 3 0 0 1 3 3v4a4.5 4.5 0 0 0 0 9v4a3 3 0 0 1-3 3H13a3 3 0 0 1-3-3v-4a4.5 4.5 0 0 0 0-9v-4a3 3 0 0 1 3-3Z"
        transform="translate(0 2)"
      />
      <Path fill={paint.sun} d="M13 19h34a3 3 0 0 1 3 3v4a4.5 4.5 0 0 0 0 9v4a3 3 0 0 1-3 3H13a3 3 0 0 1-3-3v-4a4.5 4.5 0 0 0 0-9v-4a3 3 0 0 1 3-3Z" />
      <Path stroke={paint.white} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" d="M40 23v.01M40 28v.01M40 33v.01M40 38v.01" />
      <Path stroke={paint.green} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" d="M30 25L21 36M21.5 26v.01M29.5 35v.01" />
    </G>
  </Canvas>
);
