/*
 * Draws a white cross on a red eight-sided plate. The plate takes its outline as path data, while
 * the pale circle and the cross are placed by hand around the same centre, 75 72.
 */
import { Circle, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Plate } from './parts/Plate';

/**
 * Absolute points throughout, so moving the sign means changing these together with the circle and
 * cross.
 */
const stop =
  'M112.9 81.9A14 14 0 0 1 108.8 91.8L94.8 105.8A14 14 0 0 1 84.9 109.9L65.1 109.9A14 14 0 0 1 55.2 105.8L41.2 91.8A14 14 0 0 1 37.1 81.9L37.1 62.1A14 14 0 0 1 41.2 52.2L55.2 38.2A14 14 0 0 1 65.1 34.1L84.9 34.1A14 14 0 0 1 94.8 38.2L108.8 52.2A14 14 0 0 1 112.9 62.1Z';

/** It failed: a stop sign with a cross. */
export const StatusError = (props: PictureProps) => (
  <Canvas field={[150, 150]} {...props}>
    <Plate d={stop} color={paint.red} ground={paint.blush} />
    <Circle cx={75} cy={72} r={27} fill={paint.shine} />
    <Path stroke={paint.white} strokeWidth={7.5} strokeLinecap="round" d="M65 62l20 20M85 62L65 82" />
  </Canvas>
);
