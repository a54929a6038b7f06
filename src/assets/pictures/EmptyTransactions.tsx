import { Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Coin } from './parts/Coin';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** Money that comes and goes. */
export const EmptyTransactions = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path stroke={paint.green} strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round" d="M15 22a17 17 0 0 1 27-5M43 9.5v8h-8" />
    <Path stroke={paint.sage} strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round" d="M45 38a17 17 0 0 1-27 5M17 50.5v-8h8" />
    <Coin x={30} y={30} r={10.5} />
  </Canvas>
);
