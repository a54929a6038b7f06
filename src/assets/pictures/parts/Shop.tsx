/*
 * Draws a shop front in one of two states, with the same sign, wall and awning around either. The
 * awning comes last, to lie over the top of the wall; its seven stripes of 16 make 112, from -56
 * to 56, and so reach 6 past the wall on each side.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Awning } from './Awning';
import { paint } from './paint';

interface ShopProps {
  x: number;
  y: number;
  scale?: number;
  /**
   * Replaces window and door with one shutter from -41 to 41, the same span that the two fill
   * together.
   */
  closed?: boolean;
}

/** A shop front, 112 wide and 100 high; x, y is the middle of its foot. */
export const Shop = ({ x, y, scale = 1, closed = false }: ShopProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Rect x={-48} y={-100} width={96} height={24} rx={6} fill={paint.dark} />
    <Path fill={paint.white} d="M-50-84H50V-3a3 3 0 0 1-3 3H-47a3 3 0 0 1-3-3Z" />
    <Path fill={paint.shade} d="M-50-84H50V-56H-50Z" opacity={0.5} />
    {closed ? (
      <>
        <Rect x={-41} y={-50} width={82} height={50} rx={3} fill={paint.mist} />
        <Path stroke={paint.mint} strokeWidth={2.5} d="M-41-41H41M-41-31H41M-41-21H41M-41-11H41" />
        <Path stroke={paint.deep} strokeWidth={4} strokeLinecap="round" d="M-6-5H6" />
      </>
    ) : (
      <>
        <Rect x={-41} y={-50} width={46} height={34} rx={4} fill={paint.mist} />
        <Path stroke={paint.white} strokeWidth={5} strokeLinecap="round" d="M-31-25L-16-42M-20-25L-12-34" />
        <Rect x={-43} y={-17} width={50} height={5} rx={2.5} fill={paint.sage} />
        <Path fill={paint.deep} d="M14-46a4 4 0 0 1 4-4H37a4 4 0 0 1 4 4V0H14Z" />
        <Rect x={19} y={-45} width={17} height={22} rx={2.5} fill={paint.sage} />
        <Circle cx={20} cy={-15} r={2} fill={paint.sun} />
      </>
    )}
    <Awning x={-56} y={-82} stripes={7} stripe={16} drop={13} />
  </G>
);
