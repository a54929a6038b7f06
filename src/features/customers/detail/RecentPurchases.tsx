/*
 * Hands the order list its caller has loaded to a `PagedList`, along with the texts for loading
 * and for no orders. Overriding `loadMore` with undefined, after the spread, is what holds the
 * list to its first page. An empty name is replaced by words that fit the sentence.
 */
import { StyleSheet } from 'react-native';
import { EmptyOrders } from '@/assets/pictures/EmptyOrders';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PagedList } from '@/components/lists/PagedList';
import type { OrderRecord } from '@/features/orders/types';
import type { ListState } from '@/services/usePagedQuery';
import { Typography } from '@/theme';
import { PurchaseRow } from './PurchaseRow';

/**
 * Kept outside the component so that the list gets the same function at every render.
 */
const renderPurchase = (order: OrderRecord) => <PurchaseRow order={order} />;

/** The customer's newest orders at the current location: the first page, and no further one. */
export const RecentPurchases = ({ name, orders }: { name: string; orders: ListState<OrderRecord> }) => (
  <PagedList
    name="orders"
    list={{ ...orders, loadMore: undefined }}
    renderRow={renderPurchase}
    loadingText={{ title: `Please wait while ${name || 'this customer'}'s recent purchases are loaded...` }}
    empty={
      <EmptyStateView
        Icon={<EmptyOrders width={72} height={72} />}
        title={`${name || 'This customer'} has no orders yet`}
        titleStyle={styles.title}
        hasPrimaryButton={false}
      />
    }
  />
);

const styles = StyleSheet.create({ title: Typography.bodyBiggerMedium });
