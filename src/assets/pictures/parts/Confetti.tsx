import { G, Path } from 'react-native-svg';
import { paint } from './paint';

interface ConfettiProps {
  x: number;
  y: number;
  scale?: number;
}

/** Paper that rains on a good day: some 200 wide and 90 high around x, y, with the middle left free. */
export const Confetti = ({ x, y, scale = 1 }: ConfettiProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`} strokeLinecap="round">
    <Path stroke={paint.sun} strokeWidth={5} d="M-88-8l4 6M62-38l5-4M-34-44v.01M92 26v.01" />
    <Path stroke={paint.clay} strokeWidth={5} d="M-62-34l6 1M88-10l3 6M-96 34v.01M30-46v.01" />
    <Path stroke={paint.fresh} strokeWidth={5} d="M-74 20l2-6M76 12l5-3M2-50l5 2M-48-14v.01" />
    <Path stroke={paint.sage} strokeWidth={5} d="M50-18v.01M-18-34l3-4M-92 10v.01M70 34l3 4" />
  </G>
);
