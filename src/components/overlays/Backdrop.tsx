import { useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { DOUBLE_PRESS_MS } from '@/constants/values';
import { Colors } from '@/theme';

interface BackdropProps {
  /** From 0, not there, to 1. */
  progress: Animated.Value;
  color?: string;
  handlePress?: () => void;
}

/** Dims what lies below an overlay and keeps touches from it. Those who can't see it close the overlay by its own controls. */
export function Backdrop({ progress, color = DIMMED, handlePress }: BackdropProps) {
  const [shownAt] = useState(Date.now);
  // The second half of the double tap that opened the overlay closes nothing.
  const press = () => {
    if (Date.now() - shownAt >= DOUBLE_PRESS_MS) handlePress?.();
  };
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress, backgroundColor: color }]}>
      <Pressable style={styles.fill} onPress={press} tabIndex={-1} aria-hidden testID="backdrop" />
    </Animated.View>
  );
}

/** The theme's darkest text at 40 %. */
const DIMMED = `${Colors.black}66`;
const styles = StyleSheet.create({ fill: { flex: 1 } });
