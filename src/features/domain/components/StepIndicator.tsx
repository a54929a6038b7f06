import { useIsFocused } from '@react-navigation/native';
import { Fragment, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface StepIndicatorProps {
  labels: readonly string[];
  /** This many of the steps are green. */
  reached: number;
  /** How full the way to each next step is, between 0 and 1; `from` is where it begins each time that the screen is shown. */
  ways: readonly { from?: number; fill: number }[];
}

function Way({ from, fill }: { from?: number; fill: number }) {
  const isShown = useIsFocused();
  const [share] = useState(() => new Animated.Value(from ?? 0));
  useEffect(() => {
    if (isShown && from !== undefined) share.setValue(from);
  }, [isShown, from, share]);
  useEffect(() => {
    const motion = Animated.timing(share, { toValue: fill, duration: 1500, useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [share, fill, isShown]);
  return (
    <View style={styles.way}>
      <Animated.View style={[styles.fill, { transform: [{ scaleX: share }] }]} />
    </View>
  );
}

/** How far a flow of a few screens has come. */
export const StepIndicator = ({ labels, reached, ways }: StepIndicatorProps) => (
  <View
    accessible
    role="progressbar"
    aria-label="Steps"
    aria-valuemin={0}
    aria-valuemax={labels.length}
    aria-valuenow={reached}
    aria-valuetext={labels[reached - 1]}
    style={styles.box}
  >
    <View style={styles.row}>
      {labels.map((label, index) => (
        <Fragment key={label}>
          {index > 0 ? <Way {...ways[index - 1]!} /> : null}
          <View style={[styles.dot, index < reached && styles.green]} />
        </Fragment>
      ))}
    </View>
    <View style={styles.labels}>
      {labels.map((label, index) => (
        <Text
          key={label}
          style={[styles.label, index === 0 && styles.first, index === labels.length - 1 && styles.last, index < reached && { color: Colors.green }]}
        >
          {label}
        </Text>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: Colors.grey },
  green: { backgroundColor: Colors.green },
  way: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: Colors.grey8 },
  fill: { height: 4, backgroundColor: Colors.green, transformOrigin: 'left center' },
  labels: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 6 },
  label: { ...Typography.bodySmallMedium, flex: 1, textAlign: 'center' },
  first: { textAlign: 'left' },
  last: { textAlign: 'right' },
});
