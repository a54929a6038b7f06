import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface Detail {
  label: string;
  /** A text, or a control. */
  value: ReactNode;
  valueStyle?: StyleProp<TextStyle>;
}

interface DetailRowsProps {
  rows: readonly Detail[];
  /** Of all values. */
  valueStyle?: StyleProp<TextStyle>;
  /** For a ground or a frame of their own. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What is known of something, a line each: `<DetailRows rows={[{ label: 'Bank', value: bank }]} />`. A long value goes on below. */
export const DetailRows = ({ rows, valueStyle, style, children }: DetailRowsProps) => (
  <View style={[styles.rows, style]}>
    {rows.map(({ label, value, valueStyle: own }) => (
      <View key={label} style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        {typeof value === 'string' ? <Text style={[styles.value, valueStyle, own]}>{value}</Text> : value}
      </View>
    ))}
    {children}
  </View>
);

/** The grounds that such rows stand on. */
export const detailGrounds = StyleSheet.create({
  grey: { padding: 16, borderRadius: 12, backgroundColor: Colors.greyLight },
  framed: { padding: 16, borderRadius: 8, borderWidth: 1, borderColor: Colors.grey9 },
});

const styles = StyleSheet.create({
  rows: { gap: 14 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start', gap: 16 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey, flexShrink: 0, maxWidth: '78%' },
  value: { ...Typography.bodyMediumMedium, flexShrink: 1, minWidth: 0, textAlign: 'right' },
});
