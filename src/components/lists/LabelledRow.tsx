import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CenteredDivider } from '@/components/display/CenteredDivider';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface LabelledRowProps {
  label: string;
  /** A text, or a control such as a link. */
  value: ReactNode;
  /** Stands before the value. */
  mark?: ReactNode;
  /** For a value of several lines: it always stands below its label. */
  isTall?: boolean;
}

/** One thing that is known of a record, with a line below: `<LabelledRow label="Phone Number" value={phone} />`. A long value moves below its label. */
export const LabelledRow = ({ label, value, mark, isTall = false }: LabelledRowProps) => (
  <>
    <View style={isTall ? styles.column : styles.row}>
      <Text style={styles.label}>{label}</Text>
      {isTall ? (
        <Text style={Typography.bodyMediumMedium}>{value}</Text>
      ) : (
        <View style={styles.end}>
          {mark}
          {typeof value === 'string' ? <Text style={styles.value}>{value}</Text> : value}
        </View>
      )}
    </View>
    <CenteredDivider />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4, minHeight: 52, paddingHorizontal: 16, paddingVertical: 12 },
  column: { gap: 4, paddingHorizontal: 16, paddingVertical: 12 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
  end: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 'auto' },
  value: { ...Typography.bodyMediumMedium, flexShrink: 1, minWidth: 0, textAlign: 'right' },
});
