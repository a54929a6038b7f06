/*
 * Paints a full-size backdrop by laying three gradients over the same large rectangle, then the
 * stars. The opaque night must come first, since the two glows are half clear at their centres and
 * fade to nothing. Each id in the list has to match a gradient in the defs.
 */
import Svg, { Defs, LinearGradient, RadialGradient, Rect, Stop } from 'react-native-svg';
import { paint } from './parts/paint';
import { Sparkle } from './parts/Sparkle';

/**
 * Percentages count from the painted rectangle, not the view box: for 'above', 10% of 990 from
 * -300 puts the centre at x -201, outside the view, so only its edge shows.
 */
const glow = (id: string, color: string, cx: string, cy: string) => (
  <RadialGradient key={id} id={id} cx={cx} cy={cy} rx="70%" ry="34%">
    <Stop offset="0" stopColor={color} stopOpacity={0.5} />
    <Stop offset="1" stopColor={color} stopOpacity={0} />
  </RadialGradient>
);

/** The ground of a whole page: night, with soft green lights and a few stars. It fills whatever it lies in. */
export const NightGlow = () => (
  <Svg width="100%" height="100%" viewBox="0 0 390 844" preserveAspectRatio="xMidYMid slice" aria-hidden>
    <Defs>
      <LinearGradient id="night" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor={paint.deep} />
        <Stop offset="0.45" stopColor="#04251E" />
        <Stop offset="1" stopColor="#000000" />
      </LinearGradient>
      {glow('above', paint.green, '10%', '8%')}
      {glow('below', paint.fresh, '95%', '88%')}
    </Defs>
    {['night', 'above', 'below'].map((id) => (
      <Rect key={id} x={-300} y={-300} width={990} height={1444} fill={`url(#${id})`} />
    ))}
    <Sparkle x={52} y={150} size={16} />
    <Sparkle x={330} y={216} size={10} color={paint.white} />
    <Sparkle x={44} y={712} size={9} color={paint.white} />
    <Sparkle x={330} y={678} size={18} color={paint.amber} />
  </Svg>
);
