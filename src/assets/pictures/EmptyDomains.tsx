import { Circle, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** The globe, and a pointer on it. */
export const EmptyDomains = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Circle cx={29} cy={31} r={17} fill={paint.dark} />
    <Circle cx={29} cy={29} r={17} fill={paint.green} />
    <Path stroke={paint.mist} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" d="M12.5 29h33M29 12.5c8 8 8 25 0 33M29 12.5c-8 8-8 25 0 33" />
    <Path fill={paint.white} d="M35 33l15 5.5-6 2.7-2.8 6.3Z" />
    <Path stroke={paint.clay} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" d="M35 33l15 5.5-6 2.7-2.8 6.3Z" />
  </Canvas>
);
