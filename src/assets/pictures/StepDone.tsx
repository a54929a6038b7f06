import { Circle, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';

/** A step that is done, a choice that is taken. */
export const StepDone = (props: PictureProps) => (
  <Canvas field={[24, 24]} {...props}>
    <Circle cx={12} cy={12} r={11} fill={paint.green} />
    <Path stroke={paint.white} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" d="M7.5 12.5l3 3 6-6.5" />
  </Canvas>
);
