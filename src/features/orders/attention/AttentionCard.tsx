import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrdersAttention } from '@/assets/pictures/OrdersAttention';
import { Icon } from '@/components/icons/Icon';
import { PressableRow } from '@/components/lists/PressableRow';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { useOrdersToResolve } from '../api/queries';
import { AttentionOrdersModal } from './AttentionOrdersModal';
import { AttentionSummary } from './AttentionSummary';

const inWords = (count: number) => `${count} ${count === 1 ? 'order requires' : 'orders require'} urgent attention.`;

/** Leads to the orders whose goods the stock does not cover. Without any it is not there. */
export function AttentionCard() {
  const summary = useRef<SheetRef>(null);
  const [isListOpen, setListOpen] = useState(false);
  const closeList = useCallback(() => setListOpen(false), []);
  const orders = useOrdersToResolve();
  if (orders.rows.length === 0) return null;

  const count = inWords(orders.answers[0]?.orders.total || orders.rows.length);
  const resolve = () => {
    summary.current?.close();
    setListOpen(true);
  };
  return (
    <>
      <PressableRow handlePress={() => summary.current?.open()} style={styles.card}>
        <OrdersAttention width={41} height={41} />
        <View style={styles.texts}>
          <Text style={Typography.bodyMediumMedium}>{count}</Text>
          <Text style={styles.action}>Click to resolve</Text>
        </View>
        <Icon name="arrow-right" size={20} color={Colors.amber} />
      </PressableRow>
      <AttentionSummary ref={summary} count={count} orders={orders} resolve={resolve} />
      <AttentionOrdersModal visible={isListOpen} orders={orders} onBackPressed={closeList} />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginHorizontal: 16,
    marginTop: 4,
    marginBottom: 12,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.amber,
    backgroundColor: Colors.amberLight,
  },
  texts: { flex: 1 },
  action: { ...Typography.bodyMediumMedium, color: Colors.primary },
});
