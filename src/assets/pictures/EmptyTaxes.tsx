/*
 * Draws a paper slip with a green head and a round percent badge over its lower right corner. The
 * slip is drawn twice from one path, first as a shade 2 units lower, then in white. The badge's
 * two dots are strokes only .01 long, which show because their caps are round.
 */
import { Circle, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/**
 * Spans x 18 to 42, but both uses shift it 2 to the left, to 16 to 40. The green head is written
 * in those shifted numbers.
 */
const receipt = 'M20.5 12h19a2.5 2.5 0 0 1 2.5 2.5V47l-4-2.8-4 2.8-4-2.8-4 2.8-4-2.8-4 2.8V14.5a2.5 2.5 0 0 1 2.5-2.5Z';

/** A receipt with a percent sign. */
export const EmptyTaxes = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path fill={paint.shade} d={receipt} transform="translate(-2 2)" />
    <Path fill={paint.white} d={receipt} transform="translate(-2 0)" />
    <Path fill={paint.green} d="M16 17v-2.5A2.5 2.5 0 0 1 18.5 12h19a2.5 2.5 0 0 1 2.5 2.5V17Z" />
    <Path stroke={paint.mint} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" d="M21.5 23h13M21.5 29h7M21.5 35h4" />
    <Circle cx={40} cy={38} r={9.5} fill={paint.clay} />
    <Path stroke={paint.white} strokeWidth={2.4} strokeLinecap="round" strokeLinejoin="round" d="M43.5 34.5l-7 7M37 35v.01M43 41v.01" />
  </Canvas>
);
