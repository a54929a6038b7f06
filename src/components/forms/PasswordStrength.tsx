import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** Shorter passwords are refused anyway: there is nothing to say of them yet. */
const SHORTEST = 8;
const labels = ['Weak', 'Weak', 'Medium', 'Strong', 'Very Strong'];

/** One point for its length, and one each for capital letters, small letters and digits. */
export const check = (password: string) => 1 + [/[A-Z]/, /[a-z]/, /[0-9]/].filter((kind) => kind.test(password)).length;

function Bar({ isFull }: { isFull: boolean }) {
  const [level] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The phone's own driver can't move a width.
    const motion = Animated.timing(level, { toValue: isFull ? 1 : 0, duration: 500, easing: Easing.out(Easing.exp), useNativeDriver: false });
    motion.start();
    return () => motion.stop();
  }, [level, isFull]);
  const width = level.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, { width }]} />
    </View>
  );
}

/** How hard a password is to guess. It only informs, and keeps its last word while the password is too short to be judged. */
export function PasswordStrength({ password }: { password: string }) {
  const [score, setScore] = useState(0);
  const present = password.length < SHORTEST ? score : check(password);
  if (present !== score) setScore(present);
  return (
    <View>
      <View style={styles.bars}>
        {[1, 2, 3, 4].map((bar) => (
          <Bar key={bar} isFull={present >= bar} />
        ))}
      </View>
      <Text aria-live="polite" style={styles.text}>
        {'Password strength: '}
        <Text style={styles.label}>{labels[present]}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', gap: 8 },
  track: { flex: 1, height: 4, borderRadius: 2, backgroundColor: Colors.whitishGrey, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 2, backgroundColor: Colors.primary },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, marginTop: 8 },
  label: { ...Typography.bodyMediumMedium },
});
