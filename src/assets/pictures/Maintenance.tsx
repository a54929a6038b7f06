/*
 * Draws a browser window with a wrench badge over its lower right corner. What lies inside the
 * card is placed from the card's own corner: the green bar runs from 0 to 80, the card's width,
 * and repeats its radius of 7. The white circle under the clay one leaves a rim of 3.5.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { paint } from './parts/paint';

/**
 * The badge moves this by 82 78, which brings its point 12 12 to 94 90, the centre of both
 * circles.
 */
const wrench = 'M20 7.5l-3.5 1L15 7l1-3.5A5 5 0 0 0 10 10l-6.5 6.5a2.5 2.5 0 0 0 4 4L14 14a5 5 0 0 0 6-6.5z';

/** A website that is being worked on, on a round ground. */
export const Maintenance = (props: PictureProps) => (
  <Canvas field={[134, 134]} {...props}>
    <Circle cx={67} cy={67} r={67} fill={paint.ground} />
    <Card x={27} y={34} width={80} height={62} r={7}>
      <Path fill={paint.green} d="M7 0H73a7 7 0 0 1 7 7v8H0V7a7 7 0 0 1 7-7Z" />
      {[9, 17, 25].map((x) => (
        <Circle key={x} cx={x} cy={7.5} r={2.2} fill={paint.mint} />
      ))}
      <Rect x={10} y={25} width={26} height={26} rx={4} fill={paint.mist} />
      <Path stroke={paint.mint} strokeWidth={4} strokeLinecap="round" d="M46 29h22M46 39h14M46 49h18" />
    </Card>
    <Circle cx={94} cy={90} r={21} fill={paint.white} />
    <Circle cx={94} cy={90} r={17.5} fill={paint.clay} />
    <G transform="translate(82 78)">
      <Path fill={paint.white} d={wrench} />
    </G>
  </Canvas>
);
