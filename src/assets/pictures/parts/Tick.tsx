/*
 * Draws a white tick on a green disc with a white ring around it.
 */
import { Circle, G, Path } from 'react-native-svg';
import { paint } from './paint';

interface TickProps {
  x: number;
  y: number;
  /**
   * Radius of the green disc alone; the ring reaches 19/16 of it, so 16 takes up 19.
   */
  r: number;
}

/** The round badge that says done. */
export const Tick = ({ x, y, r }: TickProps) => (
  <G transform={`translate(${x} ${y}) scale(${r / 16})`}>
    <Circle cx={0} cy={0} r={19} fill={paint.white} />
    <Circle cx={0} cy={0} r={16} fill={paint.green} />
    <Path stroke={paint.white} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" d="M-7 .5L-2 5.5 7.5-4.5" />
  </G>
);
