import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { PagedList } from '@/components/lists/PagedList';
import { Text } from '@/components/text/Text';
import type { OrderRecord } from '@/features/orders/types';
import { useParams } from '@/navigation/core/useParams';
import { Colors, Layout, Typography } from '@/theme';
import { formatPrice } from '@/utils/money';
import { detailGrounds, DetailRows } from '../details/DetailRows';
import { settledDay } from '../logic/readSettlement';
import { SettledOrder } from './SettledOrder';
import { useSettlement } from './useSettlement';

const renderOrder = (order: OrderRecord) => <SettledOrder order={order} />;

/** One payout to the shop's bank account, and the orders whose money it holds. */
export default function SettlementDetails() {
  const day = settledDay(useParams('SETTELEMENT_DETAIL').transaction_date);
  const { total, paidAt, account_number, bank, isThere, list } = useSettlement(day);
  return (
    <Screen>
      <Header title="Settlement Details" left />
      <View style={Layout.screen}>
        <PagedList
          name="orders"
          list={list}
          renderRow={renderOrder}
          header={
            <View style={styles.head}>
              <DetailRows
                style={detailGrounds.framed}
                rows={[
                  { label: 'Date and Time', value: paidAt },
                  { label: 'Settlement Amount', value: isThere ? formatPrice(total) : '' },
                  { label: 'Account Number', value: account_number },
                  { label: 'Bank', value: bank },
                ]}
              />
              {list.rows.length > 0 ? (
                <Text role="heading" style={styles.heading}>
                  Orders({list.rows.length})
                </Text>
              ) : null}
            </View>
          }
          empty={<></>}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { padding: 16, paddingBottom: 4, gap: 20 },
  heading: { ...Typography.bodyBigSemiBold, color: Colors.black },
});
