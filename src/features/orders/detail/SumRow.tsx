import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface SumRowProps {
  label: string;
  /** Below the label. */
  about?: string;
  value: string;
  isTotal?: boolean;
  /** Money that the merchant still has to give back. */
  isOwed?: boolean;
}

/** What something of an order comes to. */
export const SumRow = ({ label, about, value, isTotal = false, isOwed = false }: SumRowProps) => (
  <View style={styles.row}>
    <View style={styles.names}>
      <Text style={[styles.label, isTotal && styles.total, isOwed && styles.owed]}>{label}</Text>
      {about ? <Text style={styles.about}>{about}</Text> : null}
    </View>
    <Text style={[styles.value, isTotal && styles.total, isOwed && styles.owed]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  names: { flexShrink: 1 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
  about: { ...Typography.bodySmall, color: Colors.textGrey },
  value: { ...Typography.bodyMediumMedium, textAlign: 'right', flexShrink: 1 },
  total: { ...Typography.bodyBigSemiBold },
  owed: { color: Colors.red },
});
