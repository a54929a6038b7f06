import Svg, { Path } from 'react-native-svg';
import { Colors } from '@/theme';

/** A shape, and the lines inside it. The tab in view is filled, its lines left free in the bar's white; the others are drawn in outline. */
const drawings = {
  home: { shape: 'M4 10.500l8-6.500 8 6.500V19a1.500 1.500 0 0 1-1.500 1.500h-13A1.500 1.500 0 0 1 4 19z', lines: 'M9.500 16h5' },
  products: { shape: 'M12 3.500l8 4.200v8.600l-8 4.200-8-4.200V7.700z', lines: 'M4.500 8l7.500 4 7.500-4M12 12v8', cuts: 'M3 7.200l9 4.800 9-4.800M12 12v9.500' },
  orders: { shape: 'M5.500 5A1.500 1.500 0 0 1 7 3.500h10A1.500 1.500 0 0 1 18.500 5v15.500l-3.250-2-3.250 2-3.250-2-3.250 2z', lines: 'M9 8.500h6M9 12.500h6' },
  messaging: { shape: 'M5.500 4.500h13A1.500 1.500 0 0 1 20 6v9.500a1.500 1.500 0 0 1-1.500 1.500H12l-4.500 3.500V17h-2A1.500 1.500 0 0 1 4 15.500V6a1.500 1.500 0 0 1 1.500-1.500z', lines: 'M8.500 9h7M8.500 12.500h4' },
  customers: { shape: 'M9 4.500a3.500 3.500 0 1 0 0 7 3.500 3.500 0 0 0 0-7M3 19.500c0-6.500 12-6.500 12 0z', beside: 'M15.500 4.800a3.500 3.500 0 0 1 0 6.400M18 14.800c1.900.7 3 2.300 3 4.700' },
  more: { shape: 'M5.500 4h3A1.500 1.500 0 0 1 10 5.500v3A1.500 1.500 0 0 1 8.500 10h-3A1.500 1.500 0 0 1 4 8.500v-3A1.500 1.500 0 0 1 5.500 4zM15.500 4h3A1.500 1.500 0 0 1 20 5.500v3a1.500 1.500 0 0 1-1.500 1.500h-3A1.500 1.500 0 0 1 14 8.500v-3A1.500 1.500 0 0 1 15.500 4zM5.500 14h3a1.500 1.500 0 0 1 1.500 1.500v3A1.500 1.500 0 0 1 8.500 20h-3A1.500 1.500 0 0 1 4 18.500v-3A1.500 1.500 0 0 1 5.500 14zM15.500 14h3a1.500 1.500 0 0 1 1.500 1.500v3a1.500 1.500 0 0 1-1.500 1.500h-3a1.500 1.500 0 0 1-1.500-1.500v-3a1.500 1.500 0 0 1 1.500-1.500z' },
} as const satisfies Record<string, { shape: string; lines?: string; cuts?: string; beside?: string }>;

export type TabIconName = keyof typeof drawings;

interface TabIconProps { name: TabIconName; focused: boolean; size?: number; color?: string }

/** An icon of the bottom bar. */
export function TabIcon({ name, focused, size = 24, color = focused ? Colors.primary : Colors.arrowGrey }: TabIconProps) {
  const { shape, lines, ...more } = drawings[name];
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" aria-hidden>
      <Path d={shape} stroke={color} fill={focused ? color : 'none'} />
      {lines ? <Path d={lines} stroke={focused ? Colors.white : color} /> : null}
      {'beside' in more ? <Path d={more.beside} stroke={color} /> : null}
    </Svg>
  );
}
