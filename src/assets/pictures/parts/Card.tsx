import type { ReactNode } from 'react';
import { G, Rect } from 'react-native-svg';
import { paint } from './paint';

interface CardProps {
  x: number;
  y: number;
  width: number;
  height: number;
  r?: number;
  turn?: number;
  children?: ReactNode;
}

/** A card that lies a little above what is behind it. Its children are drawn from its upper left corner. */
export const Card = ({ x, y, width, height, r = 12, turn = 0, children }: CardProps) => (
  <G transform={`translate(${x} ${y}) rotate(${turn})`}>
    <Rect y={4} width={width} height={height} rx={r} fill={paint.shade} />
    <Rect width={width} height={height} rx={r} fill={paint.white} />
    {children}
  </G>
);
