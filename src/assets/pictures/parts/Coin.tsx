/*
 * Stacks three discs and a stroked sign into a coin, the lowest disc 2 further down so that its
 * rim shows as thickness.
 */
import { Circle, G, Path } from 'react-native-svg';
import { paint } from './paint';

interface CoinProps {
  x: number;
  y: number;
  /**
   * Radius of the face; 8 halves everything, strokes included.
   */
  r?: number;
}

/** A coin with the Naira sign. */
export const Coin = ({ x, y, r = 16 }: CoinProps) => (
  <G transform={`translate(${x} ${y}) scale(${r / 16})`}>
    <Circle cx={0} cy={2} r={16} fill={paint.clay} />
    <Circle cx={0} cy={0} r={16} fill={paint.amber} />
    <Circle cx={0} cy={0} r={12} fill={paint.sun} />
    <Path stroke={paint.deep} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" d="M-4 6V-6L4 6V-6M-7-1.8H7M-7 1.8H7" />
  </G>
);
