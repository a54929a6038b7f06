import { Path, Svg } from '@/platform/drawing';
import { Colors } from '@/theme';
import { paths, type IconName } from './paths';

export type { IconName };

interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
  strokeWidth?: number;
}

/** An icon in a line of its own weight. It says nothing to a screen reader: whatever is pressed carries the name. */
export function Icon({ name, size = 24, color = Colors.black, strokeWidth = 2 }: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden style={whole}>
      <Path d={paths[name] ?? ''} stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

/** Browsers would make it smaller beside a long text. */
const whole = { flexShrink: 0 };
