import { StyleSheet } from 'react-native';
import { SALES_CHANNEL_LOGOS } from '@/assets/pictures/salesChannels';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { OrderLines, readOrder } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Typography } from '@/theme';
import { settledBuyer } from '../logic/readSettlement';

/** An order whose money a settlement holds, with the channel that it came by. */
export function SettledOrder({ order }: { order: OrderRecord }) {
  const { id, order_date, origin } = readOrder(order);
  return (
    <PressableRow handlePress={() => navigateToRoute('ORDER_DETAILS', { id })} style={styles.row}>
      <OrderLines order={order} name={settledBuyer(order)} date={order_date} hasChannel={false} />
      {SALES_CHANNEL_LOGOS[origin]?.logo ?? <Text style={Typography.bodyMedium}>Others</Text>}
    </PressableRow>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'column', alignItems: 'flex-start', gap: 6, paddingVertical: 14 } });
