/*
 * Draws a grey block whose opacity swings between faint and full for as long as it is mounted. One
 * animated value, made once, drives it, and leaving the screen stops the loop.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { Colors } from '@/theme';

interface SkeletonItemProps {
  width?: DimensionValue;
  height?: DimensionValue;
  containerStyle?: StyleProp<ViewStyle>;
  variant?: 'box' | 'circle';
}

const FAINT = 0.3;

/** Pulses in the place of what is still loading. */
export function SkeletonItem({ width, height, containerStyle, variant = 'box' }: SkeletonItemProps) {
  const [opacity] = useState(() => new Animated.Value(FAINT));
  useEffect(() => {
    const to = (toValue: number, duration: number) => Animated.timing(opacity, { toValue, duration, easing: Easing.linear, useNativeDriver });
    // One round takes 1.1 seconds and ends at the opacity where it began, so the loop repeats
    // without a jump.
    const pulse = Animated.loop(Animated.sequence([to(1, 400), to(FAINT, 700)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  // Half of a height of 40 gives corners of 20, round if the width is 40 too. A height such as
  // '50%' can't be halved here and keeps square corners.
  const borderRadius = variant === 'circle' && typeof height === 'number' ? height / 2 : 0;
  return <Animated.View aria-hidden style={[styles.block, { width, height, borderRadius, opacity }, containerStyle]} />;
}

const styles = StyleSheet.create({ block: { backgroundColor: Colors.borderGrey, marginBottom: 6 } });
