import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { PressableRow } from '@/components/lists/PressableRow';
import { getCustomerById, shownName } from '@/features/customers/public';
import { buyerOf, OrderLines, readOrder } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { useAppSelector } from '@/state/rootState';

interface MatchOrderSelectItemProps {
  item: OrderRecord;
  onSelectOrder: (order: OrderRecord) => void;
  disabled: boolean;
}

/** An order that a payment may be for. Its buyer goes by the name that the customer has now. */
export const MatchOrderSelectItem = memo(({ item, onSelectOrder, disabled }: MatchOrderSelectItemProps) => {
  const { customer_id, order_date } = readOrder(item);
  const customer = useAppSelector((state) => (customer_id === undefined ? null : getCustomerById(state, customer_id)));
  return (
    <PressableRow handlePress={() => onSelectOrder(item)} disabled={disabled} style={styles.row}>
      <OrderLines order={item} name={(customer && shownName(customer)) || buyerOf(item)} date={order_date} />
    </PressableRow>
  );
});

const styles = StyleSheet.create({ row: { minHeight: 80, flexDirection: 'column', justifyContent: 'center', gap: 4 } });
