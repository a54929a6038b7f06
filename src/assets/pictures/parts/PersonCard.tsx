/*
 * Draws an identity card on top of the shared Card, which brings the white sheet and the shade
 * below it. The green band rounds its upper corners by 8 to match the r given to Card.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Card } from './Card';
import { paint } from './paint';

interface PersonCardProps {
  x: number;
  y: number;
  scale?: number;
  /**
   * Degrees, clockwise, about the upper left corner rather than the middle.
   */
  turn?: number;
}

/** An identity card, 100 by 64; x, y is its upper left corner. */
export const PersonCard = ({ x, y, scale = 1, turn = 0 }: PersonCardProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Card x={0} y={0} width={100} height={64} r={8} turn={turn}>
      <Path fill={paint.green} d="M8 0H92a8 8 0 0 1 8 8v4H0V8a8 8 0 0 1 8-8Z" />
      <Rect x={9} y={21} width={28} height={33} rx={5} fill={paint.mist} />
      <Circle cx={23} cy={33} r={6} fill={paint.sage} />
      <Path fill={paint.sage} d="M12 54c0-8 5-12 11-12s11 4 11 12Z" />
      <Path stroke={paint.mint} strokeWidth={4} strokeLinecap="round" d="M47 26h40M47 37h28M47 48h34" />
    </Card>
  </G>
);
