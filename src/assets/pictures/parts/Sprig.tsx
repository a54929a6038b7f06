/*
 * Draws a stem and its leaves, the tip leaf last so that it covers the stem's upper end.
 */
import { G, Path } from 'react-native-svg';
import { paint } from './paint';

interface SprigProps {
  x: number;
  y: number;
  scale?: number;
  turn?: number;
  /**
   * For the tip and the left leaves.
   */
  color?: string;
  /**
   * For the stem and the right leaves, which makes them look turned from the light.
   */
  shade?: string;
}

/** A twig with five leaves that grows up from x, y. */
export const Sprig = ({ x, y, scale = 1, turn = 0, color = paint.fresh, shade = paint.green }: SprigProps) => (
  <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>
    <Path stroke={shade} strokeWidth={1.6} strokeLinecap="round" d="M0 0C0-12 1-24 0-36" />
    <Path fill={color} d="M0-34c-6-5-6-13 0-20 6 7 6 15 0 20ZM0-20c-8 0-14-5-15-14 9 0 15 5 15 14ZM0-6c-8 0-14-5-15-14 9 0 15 5 15 14Z" />
    <Path fill={shade} d="M0-20c8 0 14-5 15-14-9 0-15 5-15 14ZM0-6c8 0 14-5 15-14-9 0-15 5-15 14Z" />
  </G>
);
