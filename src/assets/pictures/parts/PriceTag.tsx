/*
 * Draws a hanging tag: a translucent copy of its outline 5 lower, the green tag, then hole and
 * percent sign. Both outlines must stay alike. The sign's rings set no fill of their own and stay
 * open because the surrounding Svg, as in Canvas, says none.
 */
import { Circle, G, Path } from 'react-native-svg';
import { paint } from './paint';

interface PriceTagProps {
  x: number;
  y: number;
  scale?: number;
  /**
   * Degrees about the hole, so the tag swings as if it hung there.
   */
  turn?: number;
}

/** A price tag with a percent sign, some 60 wide and 90 high; x, y is its hole. */
export const PriceTag = ({ x, y, scale = 1, turn = 0 }: PriceTagProps) => (
  <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>
    <Path
      fill={paint.shade}
      d="M-6-14h12a8 8 0 0 1 5.7 2.3L27.7 4.3A8 8 0 0 1 30 10V66a8 8 0 0 1-8 8h-44a8 8 0 0 1-8-8V10a8 8 0 0 1 2.3-5.7l16-16A8 8 0 0 1-6-14Z"
      transform="translate(0 5)"
    />
    <Path
      fill={paint.green}
      d="M-6-14h12a8 8 0 0 1 5.7 2.3L27.7 4.3A8 8 0 0 1 30 10V66a8 8 0 0 1-8 8h-44a8 8 0 0 1-8-8V10a8 8 0 0 1 2.3-5.7l16-16A8 8 0 0 1-6-14Z"
    />
    <Circle cx={0} cy={0} r={5} fill={paint.white} />
    <Path stroke={paint.white} strokeWidth={6} strokeLinecap="round" d="M13 25L-13 55" />
    <Circle cx={-11} cy={30} r={5} stroke={paint.white} strokeWidth={4.5} />
    <Circle cx={11} cy={50} r={5} stroke={paint.white} strokeWidth={4.5} />
  </G>
);
