import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { RetryLine } from '@/components/lists/RetryLine';
import { RowTexts } from '@/components/lists/RowTexts';
import { Colors } from '@/theme';
import { textOf } from '@/utils/answer';
import { formatTotalOrderPrice } from '@/utils/money';
import type { useDomainPayments } from '../api/queries';
import { descriptiveDate } from '../logic/dates';

/** What was paid for the domain. */
export function renderHistoryTab(payments: ReturnType<typeof useDomainPayments>) {
  if (payments.isError && !payments.data && !payments.isFetching) return <RetryLine text="The payments could not be loaded" retry={() => payments.refetch()} />;
  return payments.data?.map(({ domain_name, payment_date, amount }, index) => (
    <View key={index} style={styles.row}>
      <View style={styles.badge}>
        <Icon name="check" size={18} color={Colors.primary} />
      </View>
      <RowTexts title={textOf(domain_name)} value={`N${formatTotalOrderPrice(amount)}`} text={descriptiveDate(textOf(payment_date))} />
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  badge: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lighterGreen },
});
