/*
 * Keeps the bottom bar's icons as path data in a box of 24 by 24 and draws the one that `name`
 * picks. `focused` decides between outline and filled shape, and with it the colour of the inner
 * lines. Stroke width and round ends are set once on the `Svg` and hold for its paths. They scale
 * with the icon: at size 48 the stroke of 2 is drawn 4 wide.
 */
import { Path, Svg } from '@/platform/drawing';
import { Colors } from '@/theme';

/** A shape, and the lines inside it. The tab in view is filled, its lines left free in the bar's white; the others are drawn in outline. */
interface Drawing {
  shape: string;
  /**
   * Drawn after the shape, since the fill would otherwise cover them.
   */
  lines?: string;
  /** In place of the lines while the shape is filled. */ cuts?: string;
  /**
   * Lies outside the filled shape, so it keeps the icon's colour in both states; in white it would
   * vanish against the bar.
   */
  beside?: string;
}
/**
 * Returns its argument as it is. It is there for the types: each entry is checked as a `Drawing`
 * while the keys stay known by name, which `TabIconName` relies on.
 */
const draw = <Name extends string>(drawings: Record<Name, Drawing>) => drawings;

/**
 * The shape of `products` spans 4 to 20 across, and its stroke adds 1 on each side. Its `cuts`
 * therefore run from 3 to 21, to part the fill right to the edge, where `lines` stop short of the
 * outline.
 */
const drawings = draw({
  home: { shape: 'M4 10.5l8-6.5 8 6.5V19a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 19z', lines: 'M9.5 16h5' },
  products: { shape: 'M12 3.5l8 4.2v8.6l-8 4.2-8-4.2V7.7z', lines: 'M4.5 8l7.5 4 7.5-4M12 12v8', cuts: 'M3 7.2l9 4.8 9-4.8M12 12v9.5' },
  orders: { shape: 'M5.5 5A1.5 1.5 0 0 1 7 3.5h10A1.5 1.5 0 0 1 18.5 5v15.5l-3.25-2-3.25 2-3.25-2-3.25 2z', lines: 'M9 8.5h6M9 12.5h6' },
  messaging: {
    shape: 'M5.5 4.5h13A1.5 1.5 0 0 1 20 6v9.5a1.5 1.5 0 0 1-1.5 1.5H12l-4.5 3.5V17h-2A1.5 1.5 0 0 1 4 15.5V6a1.5 1.5 0 0 1 1.5-1.5z',
    lines: 'M8.5 9h7M8.5 12.5h4',
  },
  customers: {
    shape: 'M9 4.5a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7M3 19.5c0-6.5 12-6.5 12 0z',
    beside: 'M15.5 4.8a3.5 3.5 0 0 1 0 6.4M18 14.8c1.9.7 3 2.3 3 4.7',
  },
  more: {
    shape:
      'M5.5 4h3A1.5 1.5 0 0 1 10 5.5v3A1.5 1.5 0 0 1 8.5 10h-3A1.5 1.5 0 0 1 4 8.5v-3A1.5 1.5 0 0 1 5.5 4zM15.5 4h3A1.5 1.5 0 0 1 20 5.5v3a1.5 1.5 0 0 1-1.5 1.5h-3A1.5 1.5 0 0 1 14 8.5v-3A1.5 1.5 0 0 1 15.5 4zM5.5 14h3a1.5 1.5 0 0 1 1.5 1.5v3A1.5 1.5 0 0 1 8.5 20h-3A1.5 1.5 0 0 1 4 18.5v-3A1.5 1.5 0 0 1 5.5 14zM15.5 14h3a1.5 1.5 0 0 1 1.5 1.5v3a1.5 1.5 0 0 1-1.5 1.5h-3a1.5 1.5 0 0 1-1.5-1.5v-3a1.5 1.5 0 0 1 1.5-1.5z',
  },
});

export type TabIconName = keyof typeof drawings;

interface TabIconProps {
  name: TabIconName;
  focused: boolean;
  size?: number;
  color?: string;
}

/** An icon of the bottom bar. */
export function TabIcon({ name, focused, size = 24, color = focused ? Colors.primary : Colors.arrowGrey }: TabIconProps) {
  // Without `cuts` the same lines serve both states, as in `home`. `cuts` need `lines` beside
  // them, because the drawing below tests only `lines`.
  const { shape, lines, cuts = lines, beside } = drawings[name];
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" aria-hidden>
      <Path d={shape} stroke={color} fill={focused ? color : 'none'} />
      {lines ? <Path d={focused ? cuts : lines} stroke={focused ? Colors.white : color} /> : null}
      {beside ? <Path d={beside} stroke={color} /> : null}
    </Svg>
  );
}
