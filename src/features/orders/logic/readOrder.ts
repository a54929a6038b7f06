import { flagOf, idOf, isRecord, listOf, reader, recordsOf, textOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';
import type { OrderAddress, OrderHistoryEntry } from '../types';

const addressFields = ['first_name', 'last_name', 'street', 'city', 'state', 'zip', 'country', 'phone', 'alternative_phone', 'email'] as const;
const addressOf = (address: unknown): OrderAddress | undefined =>
  isRecord(address) ? Object.fromEntries(addressFields.map((name) => [name, textOf(address[name])])) : undefined;

export const readItem = reader((item) => ({
  id: idOf(item.id) ?? 0,
  variant: idOf(item.variant),
  name: textOf(item.name),
  description: textOf(item.description),
  thumbnail_url: textOf(item.thumbnail_url),
  quantity: amountOf(item.quantity),
  price: amountOf(item.price),
  total: amountOf(item.total),
  unavailable_quantity: amountOf(item.unavailable_quantity),
}));

const readPayment = reader((payment) => ({
  id: idOf(payment.id) ?? 0,
  method: textOf(payment.method),
  transaction_date: textOf(payment.transaction_date),
  amount: amountOf(payment.amount),
  currency: textOf(payment.currency) || 'NGN',
}));

const readCustomer = reader((customer) => ({
  name: textOf(customer.name),
  first_name: textOf(customer.first_name),
  last_name: textOf(customer.last_name),
  phone: textOf(customer.phone),
  shipping_address: addressOf(customer.shipping_address),
}));

const readShipping = reader((option) => ({
  name: textOf(option.name),
  description: textOf(option.description),
  price: amountOf(option.price),
  price_formatted: textOf(option.price_formatted),
  visible: flagOf(option.visible),
}));

/** What can be shown and counted of an order. Never send it back: the back end gets the record as it came. */
export const readOrder = reader((order) => ({
  id: idOf(order.id) ?? 0,
  order_number: textOf(order.order_number) || textOf(order.id),
  status: textOf(order.status),
  payment_status: textOf(order.payment_status),
  shipping_status: textOf(order.shipping_status) || 'UNFULFILLED',
  origin: textOf(order.origin),
  order_date: textOf(order.order_date),
  formattedOrderDate: textOf(order.formattedOrderDate),
  created_at: textOf(order.created_at),
  reserved_until: textOf(order.reserved_until),
  currency_code: textOf(order.currency_code) || 'NGN',

  customer_id: idOf(order.customer_id),
  customer: isRecord(order.customer) ? readCustomer(order.customer) : undefined,
  customer_details: addressOf(order.customer_details),
  shipping_details: addressOf(order.shipping_details),

  items: recordsOf(order.items).map(readItem),
  sub_total: amountOf(order.sub_total),
  discount_type: textOf(order.discount_type),
  discount: amountOf(order.discount),
  discount_val: amountOf(order.discount_val),
  coupon_code: textOf(order.coupon_code),
  has_tax: flagOf(order.has_tax),
  tax: amountOf(order.tax),
  shipping_option: isRecord(order.shipping_option) ? readShipping(order.shipping_option) : undefined,
  shipping_price: amountOf(order.shipping_price),
  total: amountOf(order.total),

  amount_paid: amountOf(order.amount_paid),
  /** Below 0 when more than the total was paid. */
  amount_due: amountOf(order.amount_due),
  should_refund: flagOf(order.should_refund),
  transactions: recordsOf(order.transactions).map(readPayment),
  refunds: recordsOf(order.refunds).map(readPayment),

  order_history: recordsOf(order.order_history) as unknown as OrderHistoryEntry[],
  note: textOf(order.note),
  tag: textOf(order.tag),
  has_proof: listOf(order.proof_of_payment as unknown[]).length > 0,
  proof_urls: listOf(order.proof_urls as unknown[])
    .map(textOf)
    .filter(Boolean),
  invoice_pdf: textOf(order.invoice_pdf),
  shipping_slip: textOf(order.shipping_slip),
  order_page: textOf(order.order_page),
}));
export type ReadOrder = ReturnType<typeof readOrder>;
