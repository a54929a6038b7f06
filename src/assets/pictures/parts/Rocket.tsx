import { Circle, G, Path } from 'react-native-svg';
import { paint } from './paint';

interface RocketProps {
  x: number;
  y: number;
  scale?: number;
  turn?: number;
}

/** A rocket on its way up, 62 wide and 144 high with its flame; x, y is a little below its window. */
export const Rocket = ({ x, y, scale = 1, turn = 0 }: RocketProps) => (
  <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>
    <Path fill={paint.amber} d="M-11 54h22c0 14-6 24-11 34C-5 78-11 68-11 54Z" />
    <Path fill={paint.clay} d="M-6 54H6c0 8-3 14-6 20C-3 68-6 62-6 54Z" />
    <Path fill={paint.dark} d="M-17 20C-30 28-33 40-31 54l16-8ZM17 20c13 8 16 20 14 34l-16-8Z" />
    <Path fill={paint.green} d="M0-56C17-40 22-18 20 8c-1 18-5 32-9 46h-22c-4-14-8-28-9-46C-22-18-17-40 0-56Z" />
    <Path fill={paint.shade} d="M0-56C17-40 22-18 20 8c-1 18-5 32-9 46H1C10 20 12-20 0-56Z" />
    <Circle cx={0} cy={-4} r={10} fill={paint.white} />
    <Circle cx={0} cy={-4} r={6} fill={paint.sage} />
  </G>
);
