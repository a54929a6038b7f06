import { Circle, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Shop } from './parts/Shop';

/** A shop in the middle of the web. */
export const ConnectedGlobe = (props: PictureProps) => (
  <Canvas field={[170, 170]} {...props}>
    <Circle cx={85} cy={85} r={80} fill={paint.ground} />
    <Circle cx={85} cy={85} r={54} fill={paint.mist} />
    <Path stroke={paint.white} strokeWidth={3} d="M31 85h108M85 31c30 30 30 78 0 108M85 31c-30 30-30 78 0 108M40 56h90M40 114h90" />
    <Shop x={85} y={115} scale={0.56} />
  </Canvas>
);

/** Turns round the globe: news on its way to all sides. */
export const Orbit = (props: PictureProps) => (
  <Canvas field={[170, 170]} {...props}>
    <Circle cx={85} cy={85} r={67} stroke={paint.mint} strokeWidth={2.5} strokeDasharray="3 8" strokeLinecap="round" />
    <Circle cx={85} cy={18} r={8} fill={paint.green} />
    <Circle cx={143} cy={118.5} r={6} fill={paint.amber} />
    <Circle cx={27} cy={118.5} r={6} fill={paint.sage} />
  </Canvas>
);
