/*
 * Draws a white tick on a pale disc over a scalloped plate, in a field of 150 by 150.
 */
import { Circle, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Plate } from './parts/Plate';

/**
 * Twelve equal arcs run round the centre 75, 72, which the disc in the picture shares; move one
 * and the other must follow.
 */
const seal =
  'M65.2 35.3A12.2 12.2 0 0 1 84.8 35.3A12.2 12.2 0 0 1 101.9 45.1A12.2 12.2 0 0 1 111.7 62.2A12.2 12.2 0 0 1 111.7 81.8A12.2 12.2 0 0 1 101.9 98.9A12.2 12.2 0 0 1 84.8 108.7A12.2 12.2 0 0 1 65.2 108.7A12.2 12.2 0 0 1 48.1 98.9A12.2 12.2 0 0 1 38.3 81.8A12.2 12.2 0 0 1 38.3 62.2A12.2 12.2 0 0 1 48.1 45.1A12.2 12.2 0 0 1 65.2 35.3Z';

/** It worked: a seal with a tick. */
export const StatusSuccess = (props: PictureProps) => (
  <Canvas field={[150, 150]} {...props}>
    <Plate d={seal} color={paint.green} ground={paint.ground} spark={paint.sun} />
    <Circle cx={75} cy={72} r={27} fill={paint.shine} />
    <Path stroke={paint.white} strokeWidth={7.5} strokeLinecap="round" strokeLinejoin="round" d="M62.5 73l8.5 8.5 17-18" />
  </Canvas>
);
