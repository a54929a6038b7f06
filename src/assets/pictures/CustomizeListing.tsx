import { G, Path, Rect } from 'react-native-svg';
import type { PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { Jar, Shirt, Tote } from './parts/Goods';
import { paint } from './parts/paint';
import { TallPhone } from './parts/TallPhone';

const goods = [Tote, Shirt, Jar, Tote, Shirt, Jar];

/** A website's products, and the order in which they stand. */
export const CustomizeListing = (props: PictureProps) => (
  <TallPhone {...props}>
    <Card x={30} y={126} width={270} height={70} r={16}>
      <Path stroke={paint.green} strokeWidth={8} strokeLinecap="round" d="M24 22h46M24 36h32M24 50h18" />
      <Path stroke={paint.mint} strokeWidth={9} strokeLinecap="round" d="M98 36h88" />
      <Path stroke={paint.clay} strokeWidth={6} strokeLinecap="round" strokeLinejoin="round" d="M226 18v34M214 40l12 12 12-12" />
    </Card>
    {goods.map((Good, index) => (
      <G key={index} transform={`translate(${30 + (index % 2) * 142} ${218 + Math.floor(index / 2) * 146})`}>
        <Rect width={128} height={132} rx={14} fill={index % 3 === 2 ? paint.cream : paint.ground} />
        <Good x={64} y={52} scale={2.8} />
        <Path stroke={paint.sage} strokeWidth={8} strokeLinecap="round" d="M20 104h52" />
        <Path stroke={paint.green} strokeWidth={8} strokeLinecap="round" d={`M20 119h${40 - index * 5}`} />
      </G>
    ))}
  </TallPhone>
);
