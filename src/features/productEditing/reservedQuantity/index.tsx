import { StyleSheet, View } from 'react-native';
import { EmptyOrders } from '@/assets/pictures/EmptyOrders';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/text/Text';
import { OrdersItem } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { readProduct, refreshStock, useProduct } from '@/features/products/public';
import { useRecordId } from '@/navigation/core/useRecordId';
import { listStateOf } from '@/services/useWholeList';
import { Colors, Layout, Typography } from '@/theme';

const empty = <EmptyStateView Icon={<EmptyOrders width={72} height={72} />} title="No orders have reserved this product" hasPrimaryButton={false} />;
const renderOrder = (order: OrderRecord) => <OrdersItem item={order} reservedTime />;

/** The orders that hold some of a product until they are paid, each with the time that is left for it. */
export default function ReservedQuantity() {
  const query = useProduct({ product_id: useRecordId('product_id') });
  return (
    <Screen>
      <Header title="Reserved Quantity" left rightComponent={<Text style={styles.refresh}>Refresh</Text>} handleRightPress={refreshStock} />
      <View style={Layout.screen}>
        <PagedList
          name="orders"
          list={listStateOf(query, readProduct(query.data?.product).reserved_orders)}
          renderRow={renderOrder}
          empty={empty}
          header={
            <Text style={styles.about}>
              This shows a countdown to orders that have been reserved until payment is made or the countdown completes. You can click on the orders to view the
              details
            </Text>
          }
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  refresh: { ...Typography.bodyBigMedium, color: Colors.primary },
  about: { ...Typography.bodyMedium, color: Colors.textGrey, padding: 16 },
});
