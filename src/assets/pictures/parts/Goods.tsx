/*
 * Draws small goods for sale, each from a few flat shapes around a shared origin. All of them take
 * the same props and turn them into a transform through one helper, so they are placed and sized
 * alike.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { paint } from './paint';

interface GoodsProps {
  x: number;
  y: number;
  scale?: number;
}

/**
 * Moves first and scales second, so x and y stay in the units of the surrounding picture whatever
 * the scale is.
 */
const place = ({ x, y, scale = 1 }: GoodsProps) => `translate(${x} ${y}) scale(${scale})`;

/** Things that shops sell, each some 24 by 24 around x, y. */
export const Shirt = (props: GoodsProps) => (
  <G transform={place(props)}>
    <Path
      fill={paint.green}
      d="M-4.5-10.5C-3-7.5 3-7.5 4.5-10.5L9-9a3 3 0 0 1 1.7 1.6L13-2.5a1.2 1.2 0 0 1-.6 1.5L9.5.2 7.5-1V9.5a1.5 1.5 0 0 1-1.5 1.5H-6a1.5 1.5 0 0 1-1.5-1.5V-1L-9.5.2-12.4-1a1.2 1.2 0 0 1-.6-1.5L-10.7-7.4A3 3 0 0 1-9-9Z"
    />
    <Path fill={paint.shade} d="M7.5-1V9.5a1.5 1.5 0 0 1-1.5 1.5H2C5 8 6 4 6-3Z" />
  </G>
);

/**
 * The handle comes first, so that the bag's upper edge at -4 covers its ends at -2.
 */
export const Tote = (props: GoodsProps) => (
  <G transform={place(props)}>
    <Path stroke={paint.deep} strokeWidth={2} strokeLinecap="round" d="M-5-2V-5.5a5 5 0 0 1 10 0V-2" />
    <Path fill={paint.clay} d="M-9.5-4H9.5L11 9.3A1.6 1.6 0 0 1 9.4 11H-9.4A1.6 1.6 0 0 1-11 9.3Z" />
    <Path fill={paint.warmShade} d="M5-4H9.5L11 9.3A1.6 1.6 0 0 1 9.4 11H3C5.5 7 5.5 2 5-4Z" />
  </G>
);

/**
 * The label has square corners and fits because it ends at 5.5, above the jar's rounded bottom.
 */
export const Jar = (props: GoodsProps) => (
  <G transform={place(props)}>
    <Rect x={-6} y={-11} width={12} height={5} rx={1.5} fill={paint.deep} />
    <Rect x={-8} y={-6.5} width={16} height={17.5} rx={4} fill={paint.sun} />
    <Rect x={-8} y={-1} width={16} height={6.5} fill={paint.white} />
    <Circle cx={0} cy={2.3} r={1.8} fill={paint.fresh} />
  </G>
);
