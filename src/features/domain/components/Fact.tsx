import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface FactProps {
  label: string;
  value: string;
  /** A control that explains it. */
  end?: ReactNode;
}

/** One card of a row of them, with what is to be known of a domain. */
export const Fact = ({ label, value, end }: FactProps) => (
  <View style={styles.card}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.line}>
      <Text style={styles.value}>{value}</Text>
      {end ? <View style={styles.end}>{end}</View> : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    minHeight: 72,
    justifyContent: 'space-between',
    gap: 4,
    padding: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.greyLighter,
  },
  label: { ...Typography.bodySmall, color: Colors.textGrey },
  line: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  // Its touch area is larger than the line.
  end: { margin: -12 },
  value: { ...Typography.bodyBigSemiBold, flexShrink: 1 },
});
