/*
 * Holds the colours and shapes that the message rows share, keyed by side so that a Side can pick
 * its entry directly.
 */
import { StyleSheet } from 'react-native';
import { Colors, Typography } from '@/theme';

/** The two sides of a conversation. */
export const sides = {
  left: { ground: Colors.ash4, text: Colors.black, quiet: Colors.textGrey, link: Colors.linkBlue },
  right: { ground: Colors.primary, text: Colors.white, quiet: 'rgba(255, 255, 255, 0.85)', link: Colors.primaryLightest },
} as const;
export type Side = keyof typeof sides;

/**
 * Apply left after bubble: its radius of 4 then replaces the 20 at the lower left corner.
 */
export const looks = StyleSheet.create({
  bubble: { flexShrink: 1, paddingVertical: 10, paddingHorizontal: 14, borderRadius: 20 },
  left: { backgroundColor: sides.left.ground, borderBottomLeftRadius: 4 },
  right: { backgroundColor: sides.right.ground },
  start: { alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  time: { ...Typography.bodySmall, lineHeight: 16, textAlign: 'right' },
});
