/*
 * Builds a parcel from a box, a lid and a strip of tape, in that order. The lid is painted twice
 * with one outline, first opaque and then with a translucent shine, so a change to one path must
 * be made to the other as well.
 */
import { G, Path, Rect } from 'react-native-svg';
import { paint } from './paint';

interface ParcelProps {
  x: number;
  y: number;
  /**
   * Scales about the lower edge, so the parcel stays on y.
   */
  scale?: number;
}

/** A closed parcel, 48 wide and 42 high; x, y is the middle of its lower edge. */
export const Parcel = ({ x, y, scale = 1 }: ParcelProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Rect x={-24} y={-32} width={48} height={32} rx={4} fill={paint.sun} />
    <Path fill={paint.warmShade} d="M8-32H20a4 4 0 0 1 4 4V-4a4 4 0 0 1-4 4H2C8-8 10-18 8-32Z" />
    <Path fill={paint.sun} d="M-20-42H20a3 3 0 0 1 2.8 2L25.5-32a1.5 1.5 0 0 1-1.5 2H-24a1.5 1.5 0 0 1-1.5-2L-22.8-40A3 3 0 0 1-20-42Z" />
    <Path fill={paint.shine} d="M-20-42H20a3 3 0 0 1 2.8 2L25.5-32a1.5 1.5 0 0 1-1.5 2H-24a1.5 1.5 0 0 1-1.5-2L-22.8-40A3 3 0 0 1-20-42Z" />
    <Path fill={paint.green} d="M-5-42H5L6-30V-20a1.5 1.5 0 0 1-1.5 1.5h-9A1.5 1.5 0 0 1-6-20V-30Z" />
  </G>
);
