import { StyleSheet } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { OrderStatus } from '@/components/display/OrderStatus';
import { Colors } from '@/theme';
import { formatPrice } from '@/utils/money';
import { aboutDiscount, getDiscountAmount } from '../logic/discount';
import { readOrder } from '../logic/readOrder';
import type { OrderRecord } from '../types';
import { ActionButtons, type SectionAction } from './ActionButtons';
import { Panel } from './Panel';
import { ProofOfPayment } from './ProofOfPayment';
import { SumRow } from './SumRow';

interface PaymentSectionProps {
  order: OrderRecord;
  /** What can be done about the payment; nothing for those who may not. */
  options: readonly SectionAction[];
  isLocked: boolean;
}

/** What an order comes to, what came of it and what can be done about the rest. */
export function PaymentSection({ order, options, isLocked }: PaymentSectionProps) {
  const { items, payment_status, sub_total, tax, shipping_option, total, amount_due, amount_paid, should_refund, currency_code, has_proof, proof_urls } =
    readOrder(order);
  if (items.length === 0) return null;
  const money = (amount: number) => formatPrice(amount, currency_code);
  const isPartOfIt = amount_due !== 0 && amount_paid !== 0;
  return (
    <>
      <Panel title="Payment" end={<OrderStatus dense status={payment_status} />}>
        <SumRow label="Sub Total" value={money(sub_total)} />
        <SumRow label="Discount" about={aboutDiscount(order)} value={`- ${getDiscountAmount(order)}`} />
        <SumRow label="Tax" value={money(tax)} />
        {shipping_option ? <SumRow label="Shipping Fee" about={shipping_option.name} value={money(shipping_option.price)} /> : null}
        <SumRow isTotal label="Total Amount" value={money(total)} />
        {isPartOfIt ? <SumRow label="Amount Paid" value={money(amount_paid)} /> : null}
        {isPartOfIt && !should_refund && amount_paid < total ? <SumRow label="Amount Owed (Balance)" value={money(Math.abs(amount_due))} /> : null}
        {options.length > 0 ? (
          <>
            <Divider style={styles.divider} />
            <ActionButtons actions={options} isLocked={isLocked} />
          </>
        ) : null}
      </Panel>
      {has_proof ? <ProofOfPayment url={proof_urls[0]} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ divider: { height: 1, backgroundColor: Colors.borderGrey } });
