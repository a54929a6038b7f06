/*
 * Draws a shop page from top to bottom: a header bar, an awning across the full width (9 stripes
 * of 40 make 360), a banner, and a grid of goods three to a row.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Awning } from './parts/Awning';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Jar, Shirt, Tote } from './parts/Goods';
import { paint } from './parts/paint';

/**
 * Holds the components themselves, in reading order. Index 4 falls in column 1, row 1, so its tile
 * starts at 20 + 110 = 130 and 238 + 118 = 356. Two rows end at 462 of 480; a seventh entry would
 * start at 474 and run off the field.
 */
const goods = [Tote, Shirt, Jar, Shirt, Jar, Tote];

/** A shop's website as every shop can have it. */
export const WebsiteTemplate = (props: PictureProps) => (
  <Canvas field={[360, 480]} fills {...props}>
    <Rect width={360} height={480} fill={paint.white} />
    <Rect width={360} height={44} fill={paint.mist} />
    <Circle cx={26} cy={22} r={8} fill={paint.green} />
    <Path stroke={paint.white} strokeWidth={10} strokeLinecap="round" d="M60 22h150" />
    <Awning x={0} y={44} stripes={9} stripe={40} drop={22} />
    <Rect x={20} y={108} width={320} height={110} rx={12} fill={paint.cream} />
    <Path stroke={paint.clay} strokeWidth={12} strokeLinecap="round" d="M46 144h110" />
    <Path stroke={paint.sun} strokeWidth={8} strokeLinecap="round" d="M46 168h80" />
    <Tote x={266} y={164} scale={3} />
    {goods.map((Good, index) => (
      <G key={index} transform={`translate(${20 + (index % 3) * 110} ${238 + Math.floor(index / 3) * 118})`}>
        <Rect width={100} height={106} rx={10} fill={paint.ground} />
        <Good x={50} y={44} scale={2.2} />
        <Path stroke={paint.sage} strokeWidth={7} strokeLinecap="round" d="M18 88h44" />
      </G>
    ))}
  </Canvas>
);
