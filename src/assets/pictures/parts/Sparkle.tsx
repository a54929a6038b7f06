import { Path } from 'react-native-svg';
import { paint } from './paint';

interface SparkleProps {
  x: number;
  y: number;
  size?: number;
  color?: string;
}

/** A star with four points, for the one place in a picture that shines. */
export const Sparkle = ({ x, y, size = 6, color = paint.sun }: SparkleProps) => (
  <Path fill={color} transform={`translate(${x} ${y}) scale(${size / 10})`} d="M0-10C1.2-3 3-1.2 10 0 3 1.2 1.2 3 0 10-1.2 3-3 1.2-10 0-3-1.2-1.2-3 0-10Z" />
);
