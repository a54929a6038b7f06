/*
 * Draws the stage and a rounded rectangle as one SVG path, and the even-odd rule leaves the inner
 * shape unpainted.
 */
import Svg, { Path } from 'react-native-svg';
import { Colors } from '@/theme';
import type { Box } from './placeBubble';

/** Dims the stage except for one place with round corners. */
export function Spotlight({ stage, lit, radius }: { stage: Box; lit: Box; radius: number }) {
  // Half the shorter side caps the radius: a 40 by 20 box with radius 11 gets 10, so `down` is 0,
  // not negative.
  const round = Math.min(radius, lit.width / 2, lit.height / 2);
  const corner = (x: number, y: number) => `a${round} ${round} 0 0 1 ${x * round} ${y * round}`;
  const across = lit.width - 2 * round;
  const down = lit.height - 2 * round;
  const hole = `M${lit.left + round} ${lit.top}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`;
  return (
    <Svg width={stage.width} height={stage.height} aria-hidden>
      <Path d={`M0 0h${stage.width}v${stage.height}H0z${hole}`} fill={Colors.black} fillOpacity={0.5} fillRule="evenodd" />
    </Svg>
  );
}
