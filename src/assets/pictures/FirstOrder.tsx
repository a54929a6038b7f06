/*
 * Draws a receipt with a parcel, a coin and a tick over its edges. The parts share one field and
 * stack in the order written, so the parcel, coin and tick must stay after the paper. The green
 * head repeats the paper's top corners, from x 66 to 146 with radius 7; a change to one needs the
 * same change in the other.
 */
import { Path } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Coin } from './parts/Coin';
import { Confetti } from './parts/Confetti';
import { paint } from './parts/paint';
import { Parcel } from './parts/Parcel';
import { Tick } from './parts/Tick';

/**
 * Eight steps of 10 make the torn foot, from x 146 back to 66, with y going between 183 and 176.
 */
const receipt = 'M66 46a7 7 0 0 1 7-7h66a7 7 0 0 1 7 7V183l-10-7-10 7-10-7-10 7-10-7-10 7-10-7-10 7Z';

/** The first order: its receipt, what it brought in and what goes out. */
export const FirstOrder = (props: PictureProps) => (
  <Canvas field={[213, 213]} {...props}>
    <Backdrop x={106} y={194} scale={0.78} />
    <Confetti x={106} y={66} scale={0.96} />
    <Path fill={paint.shade} d={receipt} transform="translate(0 5)" />
    <Path fill={paint.white} d={receipt} />
    <Path fill={paint.green} d="M66 60V46a7 7 0 0 1 7-7h66a7 7 0 0 1 7 7v14Z" />
    <Path stroke={paint.mint} strokeWidth={7} strokeLinecap="round" d="M80 78h30M80 95h42M80 112h26M130 78h2M130 112h2" />
    <Path stroke={paint.green} strokeWidth={7} strokeLinecap="round" d="M80 136h14" />
    <Parcel x={158} y={194} scale={1.2} />
    <Coin x={58} y={150} r={21} />
    <Tick x={146} y={62} r={17} />
  </Canvas>
);
