import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { Colors } from '@/theme';

const colors = [Colors.primary, Colors.primaryLight, Colors.yellow1, Colors.orange, Colors.red, Colors.bluePrimary];
const shapes = [
  (fill: string) => <Rect x={1} y={4} width={12} height={6} rx={1} fill={fill} />,
  (fill: string) => <Circle cx={7} cy={7} r={4} fill={fill} />,
  (fill: string) => <Path d="M2 10c2-7 5 2 10-6" stroke={fill} strokeWidth={2.5} strokeLinecap="round" fill="none" />,
];

/** From 0 to 1, without any order to the eye, yet the same at each run. */
const scatter = (index: number, seed: number) => Math.abs(Math.sin(index * 12.9898 + seed * 78.233) * 43758.5453) % 1;

const pieces = Array.from({ length: 36 }, (_, index) => ({
  left: scatter(index, 0),
  /** How much of its way it has behind it when the others begin. */
  start: scatter(index, 1) * 0.98 + 0.01,
  drift: (scatter(index, 2) - 0.5) * 80,
  turns: index % 2 ? 2 : -2,
  picture: (
    <Svg width={14} height={14} viewBox="0 0 14 14">
      {shapes[index % shapes.length]!(colors[index % colors.length]!)}
    </Svg>
  ),
}));

const FALL_MS = 5000;
const ABOVE = -20;

/** Confetti that falls over the upper half of the screen and fades before it covers what is to be read. Touches go through it. */
export function ConfettiGif({ style, ...props }: ViewProps) {
  const { height } = useWindowDimensions();
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fall = Animated.loop(Animated.timing(time, { toValue: 1, duration: FALL_MS, easing: Easing.linear, useNativeDriver }));
    fall.start();
    return () => fall.stop();
  }, [time]);
  return (
    <View {...props} aria-hidden pointerEvents="none" style={[styles.cover, style]}>
      {pieces.map(({ left, start, drift, turns, picture }, index) => {
        // All move by one clock: each piece reaches the ground at its own moment and begins again above.
        const ground = 1 - start;
        const along = (from: number, to: number) =>
          time.interpolate({
            inputRange: [0, ground, ground + 0.0001, 1],
            outputRange: [from + (to - from) * start, to, from, from + (to - from) * start],
          });
        const rotate = time.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${turns * 360}deg`] });
        return (
          <Animated.View
            key={index}
            style={[
              styles.piece,
              {
                left: `${left * 96}%`,
                opacity: along(1, 0),
                transform: [{ translateY: along(ABOVE, height / 2) }, { translateX: along(0, drift) }, { rotate }],
              },
            ]}
          >
            {picture}
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, bottom: 0, width: '100%', zIndex: 1, overflow: 'hidden' },
  piece: { position: 'absolute', top: 0 },
});
