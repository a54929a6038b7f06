import { StyleSheet, View } from 'react-native';
import { SALES_CHANNEL_LOGOS } from '@/assets/pictures/salesChannels';
import { TextLink } from '@/components/text/TextLink';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { readOrder } from '../logic/readOrder';
import type { OrderRecord } from '../types';
import { OrderStatusText } from './OrderStatusText';

interface SummaryProps {
  order: OrderRecord;
  /** Missing where the order can't be cancelled, or not by this user. */
  cancel?: () => void;
  isLocked: boolean;
}

/** When and where an order was made, and how it stands. */
export function Summary({ order, cancel, isLocked }: SummaryProps) {
  const { formattedOrderDate, origin, status } = readOrder(order);
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text style={styles.text}>
          <Text style={styles.label}>Date: </Text>
          {formattedOrderDate}
        </Text>
        {cancel ? <TextLink linkText="Cancel" handleLinkPress={cancel} disabled={isLocked} linkStyle={styles.cancel} /> : null}
      </View>
      <View style={styles.row}>
        <View style={styles.channel}>
          <Text style={styles.label}>Sales Channel</Text>
          {SALES_CHANNEL_LOGOS[origin]?.logo}
        </View>
        <View style={styles.status}>
          <Text style={styles.label}>Status: </Text>
          <OrderStatusText status={status} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16, backgroundColor: Colors.white, borderBottomWidth: 1, borderBottomColor: Colors.borderGrey },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 12 },
  text: { ...Typography.bodyMediumMedium, flexShrink: 1 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
  cancel: { ...Typography.bodyMediumMedium, color: Colors.red },
  channel: { gap: 6 },
  status: { flexDirection: 'row', alignItems: 'baseline' },
});
