import { isRecord, listOf } from '@/state/answer';
import { amountOf } from '@/utils/money';
import { shownText } from '@/utils/text';
import type { OrderItem, OrderRecord } from '../types';

const recordOf = <Value extends object>(value: Value | null | undefined) => (isRecord(value) ? value : undefined);
const recordsOf = <Value extends object>(values: Value[] | null | undefined) => listOf(values).filter(isRecord) as Value[];

export const readItem = (item: OrderItem) => ({
  ...item,
  name: shownText(item.name),
  description: shownText(item.description),
  thumbnail_url: shownText(item.thumbnail_url),
  quantity: amountOf(item.quantity),
  price: amountOf(item.price),
  total: amountOf(item.total),
  unavailable_quantity: amountOf(item.unavailable_quantity),
});

/**
 * What can be shown and counted of an order, whatever came of it: texts that are texts, amounts that are numbers, lists that are there.
 * Never send it back: the back end gets the record as it came.
 */
export function readOrder(order: OrderRecord) {
  const customerId = amountOf(order.customer_id);
  return {
    id: order.id,
    order_number: shownText(order.order_number) || String(order.id),
    status: shownText(order.status),
    payment_status: shownText(order.payment_status),
    shipping_status: shownText(order.shipping_status) || 'UNFULFILLED',
    origin: shownText(order.origin),
    formattedOrderDate: shownText(order.formattedOrderDate),
    created_at: shownText(order.created_at),
    reserved_until: shownText(order.reserved_until),
    currency_code: shownText(order.currency_code) || 'NGN',

    customer_id: customerId > 0 ? customerId : undefined,
    customer: recordOf(order.customer),
    customer_details: recordOf(order.customer_details) ?? {},
    shipping_details: recordOf(order.shipping_details),

    items: recordsOf(order.items).map(readItem),
    sub_total: amountOf(order.sub_total),
    discount_type: shownText(order.discount_type),
    discount: amountOf(order.discount),
    discount_val: amountOf(order.discount_val),
    coupon_code: shownText(order.coupon_code),
    has_tax: Boolean(order.has_tax),
    tax: amountOf(order.tax),
    taxes: recordsOf(order.taxes),
    shipping_option: recordOf(order.shipping_option),
    shipping_price: amountOf(order.shipping_price),
    total: amountOf(order.total),

    amount_paid: amountOf(order.amount_paid),
    amount_due: amountOf(order.amount_due),
    should_refund: Boolean(order.should_refund),
    transactions: recordsOf(order.transactions),
    refunds: recordsOf(order.refunds),

    order_history: recordsOf(order.order_history),
    note: shownText(order.note),
    tag: shownText(order.tag),
    proof_of_payment: listOf(order.proof_of_payment),
    proof_urls: listOf(order.proof_urls).map(shownText).filter(Boolean),
    invoice_pdf: shownText(order.invoice_pdf),
    shipping_slip: shownText(order.shipping_slip),
    order_page: shownText(order.order_page),
  };
}
export type ReadOrder = ReturnType<typeof readOrder>;
