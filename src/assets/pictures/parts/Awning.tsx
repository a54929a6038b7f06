/*
 * Builds a striped awning from two interleaved sets of lobes, with a shadow beneath and a bar on
 * top.
 */
import { G, Path, Rect } from 'react-native-svg';
import { paint } from './paint';

interface AwningProps {
  x: number;
  y: number;
  /**
   * An odd count puts green at both ends.
   */
  stripes?: number;
  stripe?: number;
  /**
   * The straight part only; the round end adds half a stripe.
   */
  drop?: number;
}

/** A shop's awning; x, y is its upper left corner. */
export function Awning({ x, y, stripes = 7, stripe = 16, drop = 20 }: AwningProps) {
  const half = stripe / 2;
  const lobe = `h${stripe}v${drop}a${half} ${half} 0 0 1-${stripe} 0Z`;
  // Takes 0 or 1: with the defaults, 1 gives lobes at 16, 48 and 80.
  const lobes = (from: number) =>
    Array.from({ length: stripes }, (_, index) => index)
      .filter((index) => index % 2 === from)
      .map((index) => `M${index * stripe} 0${lobe}`)
      .join('');
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path fill={paint.shade} d={lobes(0) + lobes(1)} transform="translate(0 3)" />
      <Path fill={paint.white} d={lobes(1)} />
      <Path fill={paint.green} d={lobes(0)} />
      <Rect x={-2} y={-3} width={stripes * stripe + 4} height={6} rx={3} fill={paint.deep} />
    </G>
  );
}
