import { Circle, Path, Rect } from 'react-native-svg';
import type { PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { Jar, Shirt } from './parts/Goods';
import { paint } from './parts/paint';
import { TallPhone } from './parts/TallPhone';

const colours = [paint.clay, paint.green, paint.sun, paint.deep];

/** A website, and the colours to choose from. */
export const CustomizeColour = (props: PictureProps) => (
  <TallPhone {...props}>
    <Rect x={30} y={132} width={270} height={150} rx={14} fill={paint.mist} />
    <Rect x={54} y={168} width={104} height={14} rx={7} fill={paint.green} />
    <Rect x={54} y={194} width={74} height={9} rx={4.5} fill={paint.sage} />
    <Rect x={54} y={220} width={84} height={32} rx={16} fill={paint.green} />
    <Shirt x={234} y={208} scale={4} />
    <Rect x={30} y={304} width={128} height={140} rx={14} fill={paint.ground} />
    <Rect x={172} y={304} width={128} height={140} rx={14} fill={paint.ground} />
    <Jar x={94} y={360} scale={3} />
    <Shirt x={236} y={360} scale={3} />
    <Path stroke={paint.green} strokeWidth={9} strokeLinecap="round" d="M58 422h40M200 422h40" />
    <Card x={22} y={480} width={286} height={148} r={20}>
      <Path stroke={paint.mint} strokeWidth={10} strokeLinecap="round" d="M24 32h96" />
      {colours.map((color, index) => (
        <Circle key={color} cx={46 + index * 65} cy={92} r={24} fill={color} />
      ))}
      <Circle cx={111} cy={92} r={31} stroke={paint.green} strokeWidth={4} />
      <Path stroke={paint.white} strokeWidth={6} strokeLinecap="round" strokeLinejoin="round" d="M100 92l8 8 14-15" />
    </Card>
  </TallPhone>
);
