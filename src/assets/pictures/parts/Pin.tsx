import { Circle, G, Path } from 'react-native-svg';
import { paint } from './paint';

interface PinProps {
  x: number;
  y: number;
  scale?: number;
  color?: string;
}

/** A map pin, 28 wide and 38 high, whose point is at x, y. */
export const Pin = ({ x, y, scale = 1, color = paint.green }: PinProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Path fill={color} d="M0 0C-9-10-14-17-14-24a14 14 0 1 1 28 0C14-17 9-10 0 0Z" />
    <Path fill={paint.shade} d="M0 0C9-10 14-17 14-24a14 14 0 0 0-9-13C9-26 8-12 0 0Z" />
    <Circle cx={0} cy={-24} r={5.5} fill={paint.white} />
  </G>
);
