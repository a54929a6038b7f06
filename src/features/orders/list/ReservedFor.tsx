import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { timeLeft } from '../logic/reservation';

/** Counts down until the goods of an order are free again. Only this text is redrawn each second. */
export function ReservedFor({ until }: { until: string }) {
  const [left, setLeft] = useState<string>();
  useEffect(() => {
    const timer = setInterval(() => setLeft(timeLeft(until)), 1000);
    return () => clearInterval(timer);
  }, [until]);
  return (
    <View style={styles.room}>
      {left ? (
        <Text style={styles.text}>
          Expires in <Text style={styles.time}>{left}</Text>
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { height: 30, justifyContent: 'center' },
  text: Typography.bodyMedium,
  time: { ...Typography.bodyMediumMedium, color: Colors.red, fontVariant: ['tabular-nums'] },
});
