import type { ViewStyle } from 'react-native';

const FINGER = 44;

/** Makes a small control as large as a finger needs, without moving what stands around it. */
export function touchArea(width: number, height = width): ViewStyle {
  const across = Math.max(0, (FINGER - width) / 2);
  const down = Math.max(0, (FINGER - height) / 2);
  return { paddingHorizontal: across, marginHorizontal: -across, paddingVertical: down, marginVertical: -down };
}
