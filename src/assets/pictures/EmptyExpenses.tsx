import { Circle, G, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** A wallet with a note in it. */
export const EmptyExpenses = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <G transform="rotate(-8 30 22)">
      <Rect x={17} y={13} width={26} height={16} rx={2.5} fill={paint.fresh} />
      <Circle cx={30} cy={20} r={4} fill={paint.mist} />
    </G>
    <Rect x={12} y={21} width={36} height={27} rx={5} fill={paint.dark} />
    <Rect x={12} y={24} width={36} height={24} rx={5} fill={paint.green} />
    <Path fill={paint.deep} d="M37 32h11v8H37a4 4 0 0 1 0-8Z" />
    <Circle cx={38} cy={36} r={1.8} fill={paint.sun} />
  </Canvas>
);
