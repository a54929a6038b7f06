/*
 * Draws a small bank from flat shapes, painted from back to front: wall, columns, gable with its
 * ledge, then two steps. The order matters, since the upper step, from -12 to -5, hides the
 * columns' lower ends at -11.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { paint } from './paint';

interface BankProps {
  x: number;
  y: number;
  /**
   * Grows the drawing about its foot, so at 0.5 it is 50 wide and still stands on y.
   */
  scale?: number;
}

/** A bank, 100 wide and 84 high; x, y is the middle of its foot. */
export const Bank = ({ x, y, scale = 1 }: BankProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Rect x={-38} y={-50} width={76} height={40} fill={paint.white} />
    {[-34, -14, 6, 26].map((left) => (
      <Rect key={left} x={left} y={-48} width={8} height={37} rx={2} fill={paint.mint} />
    ))}
    <Path fill={paint.green} d="M-4-82.5a8 8 0 0 1 8 0L44-58a2.5 2.5 0 0 1-1.3 4.7H-42.7A2.5 2.5 0 0 1-44-58Z" />
    <Path fill={paint.shade} d="M-44-57H44v1a3 3 0 0 1-3 3H-41a3 3 0 0 1-3-3Z" />
    <Circle cx={0} cy={-66} r={6} fill={paint.white} />
    <Rect x={-46} y={-12} width={92} height={7} rx={2} fill={paint.sage} />
    <Rect x={-50} y={-6} width={100} height={6} rx={3} fill={paint.deep} />
  </G>
);
