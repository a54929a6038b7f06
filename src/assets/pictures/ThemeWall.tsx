/*
 * Tiles a 360 by 900 field with small website cards. One block of four cards is drawn four times,
 * 300 apart, and each card takes its place and colours from the table.
 */
import { Circle, G, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { paint } from './parts/paint';

interface Website {
  x: number;
  y: number;
  top: string;
  main: string;
  /**
   * Exactly three, since they start at 10, 59 and 108 and the last ends at 152, flush with the
   * banner above.
   */
  goods: readonly [string, string, string];
}

/**
 * Each x and y pair must be unique, as it forms the card's key. The last card ends at 190 + 138 =
 * 328, 28 past its block; the copy shifted by -300 therefore fills the top 28 units of the right
 * column.
 */
const websites: Website[] = [
  { x: 12, y: 10, top: paint.deep, main: paint.sage, goods: [paint.sun, paint.clay, paint.mint] },
  { x: 186, y: 40, top: paint.clay, main: paint.cream, goods: [paint.clay, paint.sun, paint.blush] },
  { x: 12, y: 160, top: paint.amber, main: paint.sun, goods: [paint.deep, paint.sage, paint.mint] },
  { x: 186, y: 190, top: paint.green, main: paint.mist, goods: [paint.fresh, paint.green, paint.sage] },
];

/** Websites in many colours, the same ones after each third of its height. */
export const ThemeWall = (props: PictureProps) => (
  <Canvas field={[360, 900]} fills {...props}>
    <Rect width={360} height={900} fill={paint.ground} />
    {[-300, 0, 300, 600].map((shift) => (
      <G key={shift} transform={`translate(0 ${shift})`}>
        {websites.map(({ x, y, top, main, goods }) => (
          <Card key={`${x} ${y}`} x={x} y={y} width={162} height={138} r={10}>
            <Rect x={10} y={10} width={54} height={7} rx={3.5} fill={top} />
            <Circle cx={138} cy={13.5} r={3.5} fill={top} />
            <Circle cx={149} cy={13.5} r={3.5} fill={top} />
            <Rect x={10} y={25} width={142} height={50} rx={6} fill={main} />
            <Rect x={20} y={37} width={56} height={8} rx={4} fill={paint.white} />
            <Rect x={20} y={52} width={32} height={12} rx={6} fill={top} />
            {goods.map((color, index) => (
              <Rect key={index} x={10 + index * 49} y={83} width={44} height={45} rx={6} fill={color} />
            ))}
          </Card>
        ))}
      </G>
    ))}
  </Canvas>
);
