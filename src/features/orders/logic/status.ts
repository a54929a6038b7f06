import { DOCUMENT_TYPE_INVOICE, DOCUMENT_TYPE_RECEIPT, type ShippingAction } from '../constants';
import { hasAmount } from '@/utils/money';
import type { OrderRecord } from '../types';
import { readOrder } from './readOrder';

/** Whether money has come for it, so that its document is a receipt and no invoice. */
export const doesOrderHaveReceipt = (paymentStatus?: string | null) => ['PAID', 'REFUNDED', 'PARTIALLY_REFUNDED'].includes(paymentStatus ?? '');

/** Unpaid orders only reserve their goods: those of the others have left the stock. */
export const hasTakenGoods = ({ payment_status }: OrderRecord) => ['PAID', 'PARTIALLY_PAID', 'PARTIALLY_REFUNDED'].includes(payment_status ?? '');

export const documentTypeOf = ({ payment_status }: OrderRecord) => (doesOrderHaveReceipt(payment_status) ? DOCUMENT_TYPE_RECEIPT : DOCUMENT_TYPE_INVOICE);

export function isCancellable(order: OrderRecord): boolean {
  const { status, shipping_status } = readOrder(order);
  return status !== 'COMPLETED' && status !== 'CANCELLED' && shipping_status !== 'RETURNED';
}

/** The next step on the goods' way, if the merchant can take one. */
export function nextShippingAction(order: OrderRecord): ShippingAction | undefined {
  const { status, shipping_status } = readOrder(order);
  if (shipping_status === 'UNFULFILLED' || shipping_status === 'RETURNED') return 'markAsShipped';
  if (shipping_status === 'SHIPPED') return 'markAsDelivered';
  return shipping_status === 'DELIVERED' && status !== 'CANCELLED' ? 'markAsReturned' : undefined;
}

export type PaymentOption = 'Record Payment' | 'Confirm Payment' | 'Reject Payment' | 'Send Payment Request';

/** What can be done about an order's payment. A pending one has to be confirmed or rejected first. */
export function getPaymentOptions(order: OrderRecord): PaymentOption[] {
  const { payment_status, customer_id, amount_due, total } = readOrder(order);
  if (payment_status === 'PAID') return [];
  if (payment_status === 'PENDING') return ['Confirm Payment', 'Reject Payment'];
  // As of an order that was wholly refunded. One that costs nothing still has to be marked as paid.
  if (hasAmount(order.amount_due) && (amount_due < 0 || (amount_due === 0 && total > 0))) return [];
  return customer_id === undefined ? ['Record Payment'] : ['Record Payment', 'Send Payment Request'];
}

/** What the customer paid too much. */
export function surplusOf(order: OrderRecord): number {
  const { amount_due, amount_paid, total } = readOrder(order);
  return amount_due < 0 ? -amount_due : Math.max(0, amount_paid - total);
}
