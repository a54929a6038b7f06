import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CenteredDivider } from '@/components/display/CenteredDivider';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface SectionProps {
  label: string;
  value: string;
  /** Stands before the value. */
  mark?: ReactNode;
  /** For a value of several lines: it stands below its label instead of beside it. */
  isTall?: boolean;
}

/** One thing that is known of a customer, with a line below. */
export const Section = ({ label, value, mark, isTall = false }: SectionProps) => (
  <>
    <View style={isTall ? styles.column : styles.row}>
      <Text style={styles.label}>{label}</Text>
      {mark}
      <Text style={isTall ? undefined : styles.value}>{value}</Text>
    </View>
    <CenteredDivider />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 52, paddingHorizontal: 16, paddingVertical: 12 },
  column: { gap: 4, paddingHorizontal: 16, paddingVertical: 12 },
  // Takes what the value leaves, so that a mark stands beside the value.
  label: { flexGrow: 1, color: Colors.textGrey },
  value: { ...Typography.bodyBigMedium, flexShrink: 1, textAlign: 'right' },
});
