import { Animated, Pressable, StyleSheet } from 'react-native';
import { Colors } from '@/theme';

interface BackdropProps {
  /** From 0, not there, to 1. */
  progress: Animated.Value;
  color?: string;
  handlePress?: () => void;
}

/** Dims what lies below an overlay and keeps touches from it. Who can't see it closes the overlay by its own controls. */
export function Backdrop({ progress, color = DIMMED, handlePress }: BackdropProps) {
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress, backgroundColor: color }]}>
      <Pressable style={styles.fill} onPress={handlePress} tabIndex={-1} aria-hidden testID="backdrop" />
    </Animated.View>
  );
}

/** The theme's darkest text at 40 %. */
const DIMMED = `${Colors.black}66`;
const styles = StyleSheet.create({ fill: { flex: 1 } });
