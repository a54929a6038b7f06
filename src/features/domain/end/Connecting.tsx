import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { ConnectedGlobe, Orbit } from '@/assets/pictures/ConnectedGlobe';
import { useNativeDriver } from '@/components/overlays/usePresence';

const SIZE = 170;

/** The web goes round a shop without end. */
export function Connecting() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const motion = Animated.loop(Animated.timing(turn, { toValue: 1, duration: 6000, easing: Easing.linear, useNativeDriver }));
    motion.start();
    return () => motion.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View>
      <ConnectedGlobe width={SIZE} height={SIZE} />
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
        <Orbit width={SIZE} height={SIZE} />
      </Animated.View>
    </View>
  );
}
