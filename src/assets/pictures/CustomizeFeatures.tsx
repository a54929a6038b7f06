import { Circle, G, Path, Rect } from 'react-native-svg';
import type { PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { Shirt, Tote } from './parts/Goods';
import { paint } from './parts/paint';
import { TallPhone } from './parts/TallPhone';

const rows = [
  { color: paint.sun, isOn: true },
  { color: paint.sage, isOn: false },
  { color: paint.clay, isOn: true },
];

/** A website, and the switches for its parts. */
export const CustomizeFeatures = (props: PictureProps) => (
  <TallPhone {...props}>
    <Rect x={30} y={132} width={270} height={112} rx={14} fill={paint.cream} />
    <Path stroke={paint.amber} strokeWidth={12} strokeLinecap="round" d="M54 168h92" />
    <Path stroke={paint.sun} strokeWidth={8} strokeLinecap="round" d="M54 192h64M54 212h44" />
    <Tote x={232} y={190} scale={3.2} />
    <Card x={30} y={268} width={270} height={204} r={18}>
      {rows.map(({ color, isOn }, index) => (
        <G key={index} transform={`translate(0 ${index * 62 + 14})`}>
          <Rect x={16} y={10} width={34} height={34} rx={10} fill={color} />
          <Path stroke={paint.mint} strokeWidth={8} strokeLinecap="round" d="M68 19h82" />
          <Path stroke={paint.mist} strokeWidth={7} strokeLinecap="round" d="M68 36h54" />
          <Rect x={204} y={14} width={50} height={27} rx={13.5} fill={isOn ? paint.green : paint.mint} />
          <Circle cx={isOn ? 240 : 218} cy={27.5} r={10} fill={paint.white} />
        </G>
      ))}
    </Card>
    <Rect x={30} y={500} width={128} height={130} rx={14} fill={paint.ground} />
    <Rect x={172} y={500} width={128} height={130} rx={14} fill={paint.ground} />
    <Shirt x={94} y={562} scale={3} />
    <Tote x={236} y={562} scale={3} />
  </TallPhone>
);
