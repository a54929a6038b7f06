import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { FullPage } from '@/components/overlays/FullPage';
import { Text } from '@/components/text/Text';
import type { ListState } from '@/services/usePagedQuery';
import { dispatch } from '@/state/dispatch';
import { getLocations } from '@/state/global/actions';
import { Colors, Layout, Typography } from '@/theme';
import { EmptyOrderList } from '../list/EmptyOrderList';
import { OrdersItem } from '../list/OrdersItem';
import type { OrderRecord } from '../types';

interface AttentionOrdersModalProps {
  visible: boolean;
  orders: ListState<OrderRecord>;
  /** The same function each time. */
  onBackPressed: () => void;
}

/** All orders that wait for the merchant; a press leads to the order, where it can be resolved. */
export function AttentionOrdersModal({ visible, orders, onBackPressed }: AttentionOrdersModalProps) {
  const renderOrder = useCallback((order: OrderRecord) => <OrdersItem item={order} onSelect={onBackPressed} />, [onBackPressed]);
  const refresh = () => {
    orders.refresh();
    dispatch(getLocations());
  };
  return (
    <FullPage isVisible={visible} label="Orders: Attention" handleDismiss={onBackPressed}>
      <Screen>
        <Header title="Orders: Attention" left handleLeftPress={onBackPressed} />
        <View style={Layout.screen}>
          <View style={styles.info}>
            <Icon name="info" size={20} color={Colors.red} />
            <Text style={styles.text}>These orders needs urgent attention</Text>
          </View>
          <PagedList name="orders" list={{ ...orders, refresh }} renderRow={renderOrder} empty={<EmptyOrderList />} />
        </View>
      </Screen>
    </FullPage>
  );
}

const styles = StyleSheet.create({
  info: { flexDirection: 'row', alignItems: 'center', gap: 8, margin: 16, marginBottom: 8, padding: 12, borderRadius: 6, backgroundColor: Colors.fadedRed },
  text: { ...Typography.bodyMedium, flex: 1 },
});
