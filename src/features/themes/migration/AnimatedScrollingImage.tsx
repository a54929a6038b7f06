/*
 * Shows a tall wall of themes that drifts upwards in a loop and fades to white at its lower edge.
 * One animated value runs from 0 to 1 and is mapped to the shift of the wall; the box cuts off
 * what sticks out.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ThemeWall } from '@/assets/pictures/ThemeWall';
import { useNativeDriver } from '@/components/overlays/usePresence';

/** Themes that go by without end. */
export function AnimatedScrollingImage() {
  const { width, height: windowHeight } = useWindowDimensions();
  // Keeps the wall's proportions of 360 to 900: a window 390 wide gives 975.
  const height = width * (900 / 360);
  // Created once through the initialiser, so a new render doesn't start the drift afresh.
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const drift = Animated.loop(Animated.timing(way, { toValue: 1, duration: 15_000, useNativeDriver }));
    drift.start();
    // A loop has no end of its own and would run on after the component is gone.
    return () => drift.stop();
  }, [way]);
  // One round moves the wall up by a third of its height, 300 for a wall of 900, and then jumps
  // back to 0. The jump stays unseen only if the picture repeats itself every third, so the
  // divisor and the artwork belong together.
  return (
    <View aria-hidden style={[styles.box, { maxHeight: windowHeight / 2 }]}>
      <Animated.View style={{ transform: [{ translateY: way.interpolate({ inputRange: [0, 1], outputRange: [0, -height / 3] }) }] }}>
        <ThemeWall width={width} height={height} />
      </Animated.View>
      <LinearGradient
        colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.7)', 'rgba(255, 255, 255, 0.8)', 'rgba(255, 255, 255, 1)']}
        style={[styles.mist, { height: windowHeight / 4 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden' },
  mist: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
