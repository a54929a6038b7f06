/*
 * Draws a round clock at a fixed radius of 20 and scales the whole of it to the size asked for.
 */
import { Circle, G, Path } from 'react-native-svg';
import { paint } from './paint';

interface ClockProps {
  x: number;
  y: number;
  /**
   * Radius of the rim; 30 scales hands and strokes by 1.5 too.
   */
  r?: number;
  color?: string;
}

/**
 * The translucent shade needs the rim's colour beneath it to look like a darker edge.
 */
export const Clock = ({ x, y, r = 20, color = paint.green }: ClockProps) => (
  <G transform={`translate(${x} ${y}) scale(${r / 20})`}>
    <Circle cx={0} cy={2.5} r={20} fill={color} />
    <Circle cx={0} cy={2.5} r={20} fill={paint.shade} />
    <Circle cx={0} cy={0} r={20} fill={color} />
    <Circle cx={0} cy={0} r={14.5} fill={paint.white} />
    <Path stroke={paint.deep} strokeWidth={3.2} strokeLinecap="round" strokeLinejoin="round" d="M0-8V0L5.5 3.5" />
  </G>
);
