/*
 * Lists the orders of one customer, page by page, so that one can be picked. Rows pass through
 * three stages: they are held back until a fresh answer is there, then narrowed to payable ones if
 * asked, then to those that match the search. When nothing is left but more pages exist, further
 * pages are loaded without any scrolling. Loaded orders are also put into the app's state, before
 * any narrowing.
 */
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyOrders } from '@/assets/pictures/EmptyOrders';
import { SALES_CHANNEL_LOGOS } from '@/assets/pictures/salesChannels';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { OrderStatus } from '@/components/display/OrderStatus';
import { SearchField } from '@/components/headers/SearchField';
import { PagedList } from '@/components/lists/PagedList';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { getAllCustomers } from '@/features/customers/public';
import { readOrder, searchOrders, updateOrders, useOrders } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { getFriendlyDate } from '@/utils/date';
import { formatPrice } from '@/utils/money';

/**
 * Fields are shown as readOrder gives them, but select gets the record as it was loaded. An origin
 * without a logo shows as Others.
 */
function OrderRow({ order, select }: { order: OrderRecord; select: (order: OrderRecord) => void }) {
  const { id, order_date, origin, total, currency_code, payment_status, shipping_status } = readOrder(order);
  return (
    <PressableRow handlePress={() => select(order)} style={styles.row}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.number}>
          #{id}
        </Text>
        <View style={styles.dot} />
        <Text numberOfLines={1} style={styles.date}>
          {getFriendlyDate(order_date)}
        </Text>
        <Text numberOfLines={1} style={Typography.bodyBigMedium}>
          {formatPrice(total, currency_code)}
        </Text>
      </View>
      <View style={styles.line}>
        {SALES_CHANNEL_LOGOS[origin]?.logo ?? <Text style={Typography.bodyMediumMedium}>Others</Text>}
        <View style={styles.chips}>
          <OrderStatus dense status={payment_status} />
          <OrderStatus dense status={shipping_status} />
        </View>
      </View>
    </PressableRow>
  );
}

interface OrderChoiceProps {
  customerId: number;
  /** Only those that can still be paid. */
  isUnpaid: boolean;
  /**
   * Held by the parent, which also gets each change; the rows are narrowed here.
   */
  search: string;
  setSearch: (text: string) => void;
  select: (order: OrderRecord) => void;
}

/** Orders with something left to pay. */
const PAYABLE = ['UNPAID', 'PARTIALLY_PAID'];
/**
 * One shared array, so loaded.rows stays the same object between renders while rows are held back.
 * A new [] each time would run the memos and the effect below in every render.
 */
const none: OrderRecord[] = [];

/**
 * Picks one of a customer's orders. They are asked for each time, and what the app knows from earlier is not shown: it may have been paid
 * online since.
 */
export function OrderChoice({ customerId, isUnpaid, search, setSearch, select }: OrderChoiceProps) {
  // The statuses go out as one text, 'UNPAID,PARTIALLY_PAID', or undefined when all orders may be
  // chosen.
  const asked = useOrders({ customer_id: customerId, paid_status: isUnpaid ? PAYABLE.join() : undefined });
  // Nor is what an earlier choice has left in the cache, also when it can't be loaded again.
  const [isNew, setNew] = useState(!asked.isRefreshing);
  // Set while rendering, so React renders again before anything is shown. The check of isNew keeps
  // this from looping.
  if (!isNew && !asked.isRefreshing && !asked.failed) setNew(true);
  // While rows are held back there is no loadMore either, so nothing is sought in older pages. Any
  // failure counts as one of the first load, since no rows are there to stand beside it.
  const loaded = isNew ? asked : { ...asked, rows: none, loadMore: undefined, failed: asked.failed && ('load' as const) };
  // Links to them show as orders in the conversation.
  useEffect(() => {
    if (loaded.rows.length > 0) dispatch(updateOrders(Object.fromEntries(loaded.rows.map((order) => [order.id, order]))));
  }, [loaded.rows]);
  const customers = useAppSelector(getAllCustomers);
  // Checked again on the rows themselves, so an order that reads as PAID is left out whatever the
  // answer held.
  const all = useMemo(
    () => (isUnpaid ? loaded.rows.filter((order) => PAYABLE.includes(readOrder(order).payment_status)) : loaded.rows),
    [loaded.rows, isUnpaid],
  );
  const rows = useMemo(() => (search ? all.filter((order) => searchOrders(search, order, customers)) : all), [all, search, customers]);
  // An empty list has no end to be scrolled to: what is searched for may stand on a later page.
  const isSeeking = rows.length === 0 && loaded.loadMore !== undefined && !loaded.failed;
  // Reads the latest loadMore without making it a dependency, so a new function alone does not ask
  // for another page.
  const seek = useEffectEvent(() => loaded.loadMore?.());
  // The end of each page load changes isLoadingMore and runs this again, which leads from one page
  // to the next. While a page is on its way no second one is asked for.
  useEffect(() => {
    if (isSeeking && !loaded.isLoadingMore) seek();
  }, [isSeeking, loaded.isLoadingMore]);
  const renderOrderListItem = useCallback((order: OrderRecord) => <OrderRow order={order} select={select} />, [select]);
  // Seeking is passed to the list as loading, because it is too early to call the result empty.
  // The title then depends on the rows before the search: if there were some, the search left
  // none.
  return (
    <>
      <View style={styles.head}>
        <View style={styles.search}>
          <SearchField value={search} handleChange={setSearch} placeholder="Search order" isSearching={false} />
        </View>
        <Text style={Typography.bodyBigSemiBold}>Select Order</Text>
      </View>
      <PagedList
        name="orders"
        list={{ ...loaded, rows, isLoading: loaded.isLoading || isSeeking }}
        search={search}
        renderRow={renderOrderListItem}
        empty={
          <EmptyStateView
            Icon={<EmptyOrders width={72} height={72} />}
            title={all.length > 0 ? 'No orders match your search terms' : 'This user does not have any orders on your store'}
            titleStyle={Typography.bodyBiggerMedium}
            hasPrimaryButton={false}
          />
        }
      />
    </>
  );
}

/**
 * The number takes at most 40% of its line and the date fills what remains, which keeps the total
 * at the right edge.
 */
const styles = StyleSheet.create({
  head: { gap: 16, paddingHorizontal: 16, paddingBottom: 4 },
  search: { flexDirection: 'row' },
  row: { flexDirection: 'column', alignItems: 'stretch', gap: 6, paddingVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  number: { ...Typography.bodyBigMedium, maxWidth: '40%' },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.grey },
  date: { ...Typography.bodyMedium, flex: 1, color: Colors.textGrey },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 4 },
});
