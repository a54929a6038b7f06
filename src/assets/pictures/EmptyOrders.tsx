/*
 * Draws a strip of paper hanging from a green printer bar. Later children paint over earlier ones,
 * so the bar and its dark slot come before the paper, which then covers the slot from y 17 down.
 */
import { Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/**
 * Used twice, as a shade 2 units lower and as the white sheet. Six steps of 4 make the torn edge
 * and bring x from 42 back to 18.
 */
const receipt = 'M18 17h24v31l-4-3-4 3-4-3-4 3-4-3-4 3Z';

/** A receipt that comes out of its printer. */
export const EmptyOrders = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Rect x={11} y={12} width={38} height={11} rx={5.5} fill={paint.green} />
    <Rect x={15} y={16} width={30} height={3.5} rx={1.75} fill={paint.deep} />
    <Path fill={paint.shade} d={receipt} transform="translate(0 2)" />
    <Path fill={paint.white} d={receipt} />
    <Path fill={paint.shade} d="M18 17h24v3.5H18Z" />
    <Path stroke={paint.mint} strokeWidth={2.5} strokeLinecap="round" d="M23 27h9M23 32.5h14" />
    <Path stroke={paint.clay} strokeWidth={2.5} strokeLinecap="round" d="M23 38h5M35 38h2" />
  </Canvas>
);
