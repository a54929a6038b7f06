/*
 * Turns a pair of counts into a share between 0 and 1 and slides a bar to that part of its track.
 * The same share feeds the animated width and the value given to screen readers, so the spoken
 * value jumps to its goal at once while the bar is still on its way.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface ProgressBarProps {
  currentStep: number;
  totalNumberOfSteps: number;
  showHeaderText?: boolean;
  stepHeaderStyle?: StyleProp<ViewStyle>;
  stepHeaderProgressContainerStyles?: StyleProp<ViewStyle>;
  stepHeaderProgressBarStyles?: StyleProp<ViewStyle>;
}

/** How far a set-up or a download has come. */
export function ProgressBar({
  currentStep,
  totalNumberOfSteps,
  showHeaderText = false,
  stepHeaderStyle,
  stepHeaderProgressContainerStyles,
  stepHeaderProgressBarStyles,
}: ProgressBarProps) {
  // The initialiser runs once, so redraws keep the bar where it stands. It begins at 0, which
  // means that the first share is slid to as well.
  const [shown] = useState(() => new Animated.Value(0));
  // A download begins with 0 of 0 bytes.
  const share = totalNumberOfSteps > 0 ? Math.min(Math.max(currentStep / totalNumberOfSteps, 0), 1) : 0;
  // Runs again only when the share changes: 2 of 4 followed by 4 of 8 is 0.5 both times and starts
  // nothing.
  useEffect(() => {
    // The phone's own driver can't move a width.
    const motion = Animated.timing(shown, { toValue: share, duration: 500, useNativeDriver: false });
    motion.start();
    // Stops the old motion before the next one begins, which then goes on from the width reached
    // so far, not from 0.
    return () => motion.stop();
  }, [shown, share]);
  const width = shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View style={[styles.block, stepHeaderStyle]}>
      {showHeaderText ? <Text style={styles.text}>{`Step ${currentStep} of ${totalNumberOfSteps}`}</Text> : null}
      <View
        accessible
        role="progressbar"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(share * 100)}
        style={[styles.track, stepHeaderProgressContainerStyles]}
      >
        <Animated.View style={[styles.fill, { width }, stepHeaderProgressBarStyles]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'center' },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, marginBottom: 16 },
  track: { width: '100%', height: 4, borderRadius: 24, backgroundColor: Colors.grey8, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 24, backgroundColor: Colors.primary },
});
