import { Circle, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** Two people. */
export const EmptyCustomers = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path fill={paint.sage} d="M27 45c0-10 4-16 12-16s12 6 12 16a2 2 0 0 1-2 2H29a2 2 0 0 1-2-2Z" />
    <Circle cx={39} cy={23} r={6} fill={paint.chestnut} />
    <Path fill={paint.hair} d="M32.5 22.5c-.5-9.5 13.5-9.5 13 0-2.5-4-10.5-4-13 0Z" />
    <Path fill={paint.green} d="M10 46c0-11 4.5-17 13.5-17S37 35 37 46a2 2 0 0 1-2 2H12a2 2 0 0 1-2-2Z" />
    <Circle cx={23.5} cy={22.5} r={7.2} fill={paint.cocoa} />
    <Path fill={paint.clay} d="M15.5 21.5c-2-12 18-12 16 0-3.5-4-12.5-4-16 0Z" />
  </Canvas>
);
