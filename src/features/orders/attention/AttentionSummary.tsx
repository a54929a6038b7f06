import type { RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrdersAttention } from '@/assets/pictures/OrdersAttention';
import { SalesChannelLogo } from '@/assets/pictures/salesChannels';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PagedList } from '@/components/lists/PagedList';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import { Text } from '@/components/text/Text';
import type { ListState } from '@/services/usePagedQuery';
import { Colors, Typography } from '@/theme';
import { formatPrice } from '@/utils/money';
import { buyerOf } from '../logic/names';
import { readOrder } from '../logic/readOrder';
import type { OrderRecord } from '../types';

interface AttentionSummaryProps {
  ref: RefObject<SheetRef | null>;
  /** How many orders wait, in words. */
  count: string;
  orders: ListState<OrderRecord>;
  resolve: () => void;
}

function renderOrder(order: OrderRecord) {
  const { origin, total, currency_code } = readOrder(order);
  return (
    <View style={styles.row}>
      <SalesChannelLogo origin={origin} size={24} />
      <Text numberOfLines={1} style={styles.buyer}>
        {buyerOf(order)}
      </Text>
      <Text style={Typography.bodyBigMedium}>{formatPrice(total, currency_code)}</Text>
    </View>
  );
}

/** Whose orders wait for the merchant, as far as they have been loaded. */
export function AttentionSummary({ ref, count, orders, resolve }: AttentionSummaryProps) {
  const { height } = useWindowDimensions();
  return (
    <Sheet
      ref={ref}
      label="Urgent Action Required"
      height={height / 1.3}
      withHandle={false}
      header={(close) => <SheetHeader handleClose={close} style={styles.close} />}
    >
      <PagedList
        name="orders"
        list={{ ...orders, failed: undefined, loadMore: undefined }}
        renderRow={renderOrder}
        empty={<></>}
        header={
          <View style={styles.head}>
            <OrdersAttention width={79} height={79} />
            <Text role="heading" style={styles.title}>
              Urgent Action Required
            </Text>
            <Text style={styles.count}>{count}</Text>
          </View>
        }
      />
      <BottomActions>
        <PrimaryButton title="Resolve Orders" handlePress={resolve} />
      </BottomActions>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  close: { paddingTop: 16, paddingBottom: 0 },
  head: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 16 },
  title: { ...Typography.header1, textAlign: 'center', marginTop: 12, marginBottom: 4 },
  count: { ...Typography.bodyBig, textAlign: 'center', color: Colors.textGrey },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 16 },
  buyer: { ...Typography.bodyBig, flex: 1 },
});
