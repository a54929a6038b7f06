import { readItem, readOrder, surplusOf } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { recordsOf, textOf } from '@/utils/answer';
import { amountOf, hasAmount } from '@/utils/money';
import { areObjectsEqual } from '@/utils/object';
import type { OrderDraft, OrderRequest } from '../types';
import { dayOf } from './draft';
import { editedTotals } from './editedTotals';
import { getResolvedInitialOrderItems, itemsOf, withTotals } from './lines';

/** Whether the form shows which transfer pays the order. One that was chosen before the merchant changed their mind belongs to another order. */
export const choosesTerminalPayment = ({ payment_status, payment_method }: Pick<OrderDraft, 'payment_status' | 'payment_method'>) =>
  Boolean(payment_status) && payment_status !== 'UNPAID' && payment_method === 'TERMINAL';

function firstPaymentOf({ payment_status, payment_method, payment_amount }: OrderDraft, total: number): Partial<OrderRequest> {
  if (payment_status !== 'PAID' && payment_status !== 'PARTIALLY_PAID') return {};
  return { payment_method, payment_amount: payment_status === 'PAID' ? total : payment_amount, hasPayment: 1 };
}

/** `stored` is the order that is edited, as it now stands: what the form can't change goes back from there. Its payments are recorded elsewhere. */
export function orderRequest(entered: OrderDraft, location_id: number | undefined, stored?: OrderRecord): OrderRequest {
  const draft = stored ? { ...entered, lines: withTotals(entered.lines, getResolvedInitialOrderItems(stored.items)) } : entered;
  const { origin, payment_status, discount_type, note, discount, shipping_option, taxes, customer, terminalPayment } = draft;
  const { subTotal, totalDiscount, tax, taxes: taxed, finalAmount } = editedTotals(draft, stored);
  return {
    order_date: dayOf(draft.order_date),
    origin: stored?.origin === 'pos' && origin === 'walk-in' ? 'pos' : origin,
    payment_status,
    discount_type,
    note,
    ...(stored ? { shipping_status: stored.shipping_status } : firstPaymentOf(draft, finalAmount)),
    ...(terminalPayment && choosesTerminalPayment(draft) && { transaction_id: terminalPayment.id }),
    discount: hasAmount(discount) ? discount : 0,
    discount_val: totalDiscount,
    items: itemsOf(draft.lines),
    shipping_option,
    shipping_price: shipping_option ? shipping_option.price : '',
    sub_total: subTotal,
    tax,
    taxes: taxed.map(({ id }) => taxes[id]!),
    total: finalAmount,
    location_id,
    ...(customer && { customer_id: customer.id }),
  };
}

const soldIn = (items: unknown) =>
  recordsOf(items)
    .map(readItem)
    .map(({ id, variant, quantity }) => `${id} ${variant ?? ''} ${quantity}`)
    .sort();

/**
 * Whether an order is what this new sale has become: the same in all that was said of it. A colleague may sell the same goods at the same moment, and
 * taken for this sale theirs would leave it unrecorded.
 */
export function isOrderOf(order: OrderRecord, { items, customer_id, total, payment_status, payment_method, origin, order_date, note }: OrderRequest): boolean {
  const made = readOrder(order);
  const methods = [textOf(order.payment_method), ...made.transactions.map(({ method }) => method)];
  const isUnpaid = (status: string) => status === 'UNPAID';
  return (
    Math.abs(made.total - total) < 0.01 &&
    made.customer_id === customer_id &&
    // A part may have paid all of it, a transfer that was to pay it all only a part.
    isUnpaid(made.payment_status) === isUnpaid(payment_status) &&
    (payment_method === undefined || methods.includes(payment_method)) &&
    made.origin === origin &&
    dayOf(made.order_date) === order_date &&
    made.note.trim() === note.trim() &&
    areObjectsEqual(soldIn(order.items), soldIn(items))
  );
}

export type AfterEdit = { step: 'record payment' | 'done' } | { step: 'refund'; amount: number };

/** What an edit of a paid order leaves to do. Whether it was paid the answer tells: that may have happened after it was opened. */
export function afterEdit(opened: OrderRecord, answered: OrderRecord | null | undefined): AfterEdit {
  if (!answered || !['PAID', 'PARTIALLY_PAID'].includes(textOf(answered.payment_status) || textOf(opened.payment_status))) return { step: 'done' };
  if (amountOf(answered.amount_due) > 0) return { step: 'record payment' };
  return readOrder(answered).should_refund ? { step: 'refund', amount: surplusOf(answered) } : { step: 'done' };
}
