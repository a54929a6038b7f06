import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { getApiDateFormat, readDate } from '@/utils/date';
import { formatPrice } from '@/utils/money';
import { readOrder } from '../logic/readOrder';
import { surplusOf } from '../logic/status';
import type { OrderRecord } from '../types';
import { Panel } from './Panel';
import { SumRow } from './SumRow';

interface TransactionsSectionProps {
  order: OrderRecord;
  /** Missing for those who may not give money back. */
  onRefundPress?: () => void;
  isLocked: boolean;
}

const dayOf = (date: string) => (readDate(date).isValid() ? getApiDateFormat(date) : '');

/** The payments that came for an order, and what was or has to be given back. */
export function TransactionsSection({ order, onRefundPress, isLocked }: TransactionsSectionProps) {
  const { transactions, refunds, should_refund, currency_code } = readOrder(order);
  if (transactions.length === 0) return null;
  const surplus = formatPrice(surplusOf(order), currency_code);
  return (
    <Panel title="Transactions">
      <Text style={styles.head}>Payment Methods</Text>
      {transactions.map(({ method, transaction_date, amount }, index) => (
        <SumRow key={index} label={method} about={dayOf(transaction_date)} value={formatPrice(amount, currency_code)} />
      ))}
      {refunds.map(({ transaction_date, amount }, index) => (
        <SumRow key={index} label="Amount Refunded" about={dayOf(transaction_date)} value={formatPrice(amount, currency_code)} />
      ))}
      {should_refund ? <SumRow isOwed label="Amount to Refund" value={`- ${surplus}`} /> : null}
      {should_refund && onRefundPress ? <PrimaryButton mode="outlined" title={`Refund ${surplus}`} disabled={isLocked} handlePress={onRefundPress} /> : null}
    </Panel>
  );
}

const styles = StyleSheet.create({ head: { ...Typography.bodySmallMedium, color: Colors.textGrey } });
