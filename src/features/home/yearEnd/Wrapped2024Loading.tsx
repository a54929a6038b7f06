/*
 * Fills the page with a gently pulsing logo and a spinner near the bottom edge. It takes no props
 * and has no timer of its own: its owner decides how long it stays.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Logo } from '@/assets/pictures/Logo';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { Colors } from '@/theme';

/** The moment before the report opens. */
export function Wrapped2024Loading() {
  const insets = useSafeAreaInsets();
  // Made once by the initialiser, so that a render does not start the scale again from 1.
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) => Animated.timing(scale, { toValue, duration: 800, useNativeDriver });
    // One beat is 800 ms up to 1.2 and 800 ms back to 1, 1600 ms in all.
    const pulse = Animated.loop(Animated.sequence([to(1.2), to(1)]));
    pulse.start();
    // The loop has no end of its own and must be stopped on unmount.
    return () => pulse.stop();
  }, [scale]);
  return (
    <View style={styles.page}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Logo light width={200} height={65} />
      </Animated.View>
      <ActivityIndicator color={Colors.white} style={[styles.spinner, { bottom: insets.bottom + 20 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { position: 'absolute' },
});
