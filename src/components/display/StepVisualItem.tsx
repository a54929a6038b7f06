import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Colors } from '@/theme';

interface StepVisualItemProps {
  step: number;
  currentStep: number;
}

/** One of the dots below cards that take turns. The dot of the card in front grows into a bar. */
export function StepVisualItem({ step, currentStep }: StepVisualItemProps) {
  const [width] = useState(() => new Animated.Value(0));
  const isCurrent = step === currentStep;
  useEffect(() => {
    if (!isCurrent) return undefined;
    width.setValue(0);
    // The phone's own driver can't move a width.
    const growth = Animated.timing(width, { toValue: 24, duration: 500, useNativeDriver: false });
    growth.start();
    return () => growth.stop();
  }, [isCurrent, width]);
  return isCurrent ? <Animated.View style={[styles.dot, styles.bar, { width }]} /> : <View style={styles.dot} />;
}

const styles = StyleSheet.create({
  dot: { width: 10, height: 10, borderRadius: 5, marginRight: 6, backgroundColor: Colors.transparentGrey },
  bar: { backgroundColor: Colors.primary },
});
