import { Circle, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** A bell at rest. */
export const EmptyNotifications = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Circle cx={30} cy={43} r={4.5} fill={paint.clay} />
    <Path fill={paint.green} d="M30 14c8 0 12 6 12 13v8l3.5 5a1.5 1.5 0 0 1-1.2 2.5H15.7a1.5 1.5 0 0 1-1.2-2.5L18 35v-8c0-7 4-13 12-13Z" />
    <Path fill={paint.shade} d="M30 14c8 0 12 6 12 13v8l3.5 5a1.5 1.5 0 0 1-1.2 2.5H33c5-8 5-21-3-28.5Z" />
    <Circle cx={30} cy={13.5} r={2.5} fill={paint.deep} />
  </Canvas>
);
