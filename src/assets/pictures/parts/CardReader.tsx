import { G, Path, Rect } from 'react-native-svg';
import { paint } from './paint';
import { Tick } from './Tick';

const keys = [0, 1, 2].flatMap((row) => [0, 1, 2].map((column) => [12 + column * 19, 62 + row * 15] as const));

/** A payment terminal that has just confirmed a transfer, its receipt on the way out; x, y is its upper left corner. 78 wide and 128 high. */
export const CardReader = ({ x, y, scale = 1, color = paint.deep }: { x: number; y: number; scale?: number; color?: string }) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Path fill={paint.white} d="M14-22h50v34H14Z" />
    <Path stroke={paint.mint} strokeWidth={3} strokeLinecap="round" d="M22-13h24M22-5h32" />
    <Rect width={78} height={128} rx={12} fill={color} />
    <Rect x={8} y={10} width={62} height={42} rx={5} fill={paint.white} />
    <Tick x={39} y={31} r={11} />
    {keys.map(([across, down]) => (
      <Rect key={`${across}-${down}`} x={across} y={down} width={14} height={9} rx={2.5} fill={paint.sage} />
    ))}
    <Rect x={12} y={108} width={34} height={9} rx={2.5} fill={paint.fresh} />
    <Rect x={50} y={108} width={14} height={9} rx={2.5} fill={paint.clay} />
  </G>
);
