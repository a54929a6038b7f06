/*
 * Draws a receipt with a coin beside it, in green for a full payment or in warm colours for a
 * part. The flag is taken out before the other props go on to the canvas. The bar is a fixed sign,
 * not a measure: 15 of 34 units for any part payment, and all 34 otherwise, when the tick appears
 * too.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Coin } from './parts/Coin';
import { paint } from './parts/paint';
import { Tick } from './parts/Tick';

/**
 * The last step names 52 92 outright, so rounding in the 8.3 and 8.4 steps cannot tilt the left
 * edge that closes the shape.
 */
const receipt = 'M52 24a6 6 0 0 1 6-6h38a6 6 0 0 1 6 6v68l-8.3-6-8.4 6-8.3-6-8.4 6-8.3-6L52 92Z';

/** A payment and the order that it is for; `isPart` when it pays only some of it. */
export const MatchPayment = ({ isPart = false, ...props }: PictureProps & { isPart?: boolean }) => (
  <Canvas field={[130, 110]} {...props}>
    <Circle cx={68} cy={56} r={52} fill={isPart ? paint.cream : paint.ground} />
    <Path fill={isPart ? paint.warmShade : paint.shade} d={receipt} transform="translate(0 4)" />
    <Path fill={paint.white} d={receipt} />
    <Path stroke={isPart ? paint.sun : paint.mint} strokeWidth={5} strokeLinecap="round" d="M62 32h18M62 44h30" />
    <Rect x={60} y={57} width={34} height={9} rx={4.5} fill={isPart ? paint.cream : paint.mist} />
    <Rect x={60} y={57} width={isPart ? 15 : 34} height={9} rx={4.5} fill={isPart ? paint.amber : paint.green} />
    <Coin x={26} y={62} r={17} />
    {isPart ? null : <Tick x={100} y={24} r={13} />}
  </Canvas>
);
