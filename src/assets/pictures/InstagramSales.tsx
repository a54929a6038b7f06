import { Circle, Path, Rect } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Coin } from './parts/Coin';
import { paint } from './parts/paint';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';
import { Tick } from './parts/Tick';

/** A conversation on a phone that ends in a sale. */
export const InstagramSales = (props: PictureProps) => (
  <Canvas field={[213, 213]} {...props}>
    <Backdrop x={106} y={196} scale={0.8} />
    <Phone x={66} y={34} width={84} height={158}>
      <Circle cx={20} cy={30} r={7} fill={paint.blush} />
      <Rect x={32} y={27} width={34} height={6} rx={3} fill={paint.mist} />
      <Path fill={paint.mist} d="M14 48h34a6 6 0 0 1 6 6v10a6 6 0 0 1-6 6H20l-8 6V54a6 6 0 0 1 2-6Z" />
      <Path fill={paint.green} d="M36 84h32a6 6 0 0 1 6 6v22l-8-6H36a6 6 0 0 1-6-6V90a6 6 0 0 1 6-6Z" />
      <Path stroke={paint.white} strokeWidth={3.5} strokeLinecap="round" d="M38 95h26" />
      <Rect x={12} y={120} width={44} height={22} rx={6} fill={paint.sun} />
    </Phone>
    <Path fill={paint.red} d="M42 66c4-8 16-4 13 5-2 6-9 10-13 13-4-3-11-7-13-13-3-9 9-13 13-5Z" />
    <Coin x={170} y={158} r={17} />
    <Coin x={150} y={176} r={12} />
    <Tick x={154} y={58} r={16} />
    <Sparkle x={36} y={126} size={9} />
  </Canvas>
);
