import { Circle, G, Path, Rect } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Phone } from './parts/Phone';

/** The app has stopped: a phone with a plaster, with a cone before it. */
export const SomethingWrong = (props: PictureProps) => (
  <Canvas field={[156, 156]} {...props}>
    <Backdrop x={78} y={142} scale={0.58} />
    <Phone x={44} y={30} width={62} height={112} screen={paint.white}>
      <Circle cx={31} cy={48} r={17} fill={paint.cream} />
      <Path stroke={paint.clay} strokeWidth={5} strokeLinecap="round" d="M31 40v9M31 57v.01" />
      <Path stroke={paint.mint} strokeWidth={4.5} strokeLinecap="round" d="M15 78h32M15 89h20" />
    </Phone>
    <G transform="translate(96 46) rotate(42)">
      <Rect x={-21} y={-8} width={42} height={16} rx={8} fill={paint.sun} />
      <Rect x={-8} y={-8} width={16} height={16} fill={paint.warmShade} />
      <Path stroke={paint.white} strokeWidth={2} strokeLinecap="round" d="M-3-3v.01M3-3v.01M-3 3v.01M3 3v.01" />
    </G>
    <Path fill={paint.clay} d="M108 98a4 4 0 0 1 7.6 0L127 136H97Z" />
    <Path fill={paint.white} d="M105.8 106h12.2l3 10h-18.2Z" />
    <Rect x={91} y={134} width={42} height={8} rx={3} fill={paint.deep} />
  </Canvas>
);
