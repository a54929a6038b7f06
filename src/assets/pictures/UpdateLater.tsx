import { Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Clock } from './parts/Clock';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** Not now: a clock with time still to run. */
export const UpdateLater = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Clock x={30} y={30} r={16} />
    <Path stroke={paint.clay} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" d="M41 9.5a23 23 0 0 1 11.5 16M47 21.5l5.5 4.5 4-6" />
  </Canvas>
);
