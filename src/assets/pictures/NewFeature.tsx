import { Circle } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Sparkle } from './parts/Sparkle';

/** The bullet before something new. */
export const NewFeature = (props: PictureProps) => (
  <Canvas field={[24, 24]} {...props}>
    <Circle cx={12} cy={12} r={12} fill={paint.mist} />
    <Sparkle x={11.5} y={12.5} size={7.5} color={paint.green} />
    <Circle cx={17.5} cy={6.5} r={1.5} fill={paint.clay} />
  </Canvas>
);
