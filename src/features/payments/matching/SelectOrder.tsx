import { memo, useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { Text } from '@/components/text/Text';
import { fetchAllCustomers } from '@/features/customers/public';
import { EmptyOrderList, useOrders } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { dispatch } from '@/state/dispatch';
import { Colors, Typography } from '@/theme';
import { MatchOrderSelectItem } from './MatchOrderSelectItem';

interface SelectOrderProps {
  onSelectOrder: (order: OrderRecord) => void;
  onClose: () => void;
  /** While a payment is being matched: another choice would leave unclear which one was meant. */
  disabled?: boolean;
}

/** The shop's orders, to choose the one that a payment is for. */
export const SelectOrder = memo(({ onSelectOrder, onClose, disabled = false }: SelectOrderProps) => {
  const [search, setSearch] = useState('');
  const orders = useOrders({ search });
  useEffect(() => dispatch(fetchAllCustomers()), []);
  const renderOrder = useCallback(
    (order: OrderRecord) => <MatchOrderSelectItem item={order} onSelectOrder={onSelectOrder} disabled={disabled} />,
    [onSelectOrder, disabled],
  );
  const refresh = () => {
    orders.refresh();
    dispatch(fetchAllCustomers());
  };
  return (
    <PickerScreen
      title="Select Order"
      handleLeftPress={onClose}
      search={search}
      setSearch={setSearch}
      searchPlaceholder="Search order by customer or order ID"
      name="orders"
      loadsAhead
      list={{ ...orders, refresh }}
      renderRow={renderOrder}
      pinnedHeader={orders.rows.length > 0 ? <Text style={styles.heading}>Select an order</Text> : undefined}
      empty={<EmptyOrderList searchQuery={search} />}
    />
  );
});

const styles = StyleSheet.create({ heading: { ...Typography.bodyMediumMedium, color: Colors.textGrey, paddingHorizontal: 16, paddingVertical: 10 } });
