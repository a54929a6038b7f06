import { Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** Two speech bubbles. */
export const EmptyMessages = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path fill={paint.mint} d="M27 13h18a5 5 0 0 1 5 5v11a5 5 0 0 1-5 5h-1v6l-7-6H27a5 5 0 0 1-5-5V18a5 5 0 0 1 5-5Z" />
    <Path fill={paint.green} d="M15 22h20a5 5 0 0 1 5 5v10a5 5 0 0 1-5 5H23l-7.5 6.5V42H15a5 5 0 0 1-5-5V27a5 5 0 0 1 5-5Z" />
    <Path stroke={paint.white} strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round" d="M17.5 32v.01M25 32v.01M32.5 32v.01" />
  </Canvas>
);
