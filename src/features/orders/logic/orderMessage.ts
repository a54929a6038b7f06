import { formatPrice } from '@/utils/money';
import { DISCOUNT_TYPE_PERCENTAGE } from '../constants';
import type { OrderRecord } from '../types';
import { readOrder, type ReadOrder } from './readOrder';

function shippingLine({ name, description, price_formatted, visible }: NonNullable<ReadOrder['shipping_option']>) {
  const about = visible ? ` (${description ? `${name} - ${description}` : name})` : '';
  return `Shipping Fee: ${price_formatted}${about}`;
}

const whatToDo: Record<string, string | undefined> = {
  PAID: 'You can view the order here;',
  PARTIALLY_PAID: 'Kindly complete the payment here;',
};

/** The bill of an order, a line each, as it stands in every message about it. */
export function billLines(order: OrderRecord): string[] {
  const { items, discount, discount_val, discount_type, shipping_option, payment_status, ...read } = readOrder(order);
  const money = (amount: number) => formatPrice(amount, read.currency_code);
  const percent = discount_type === DISCOUNT_TYPE_PERCENTAGE ? ` (${discount}%)` : '';
  return [
    ...items.map(({ name, quantity, price }) => `${name} x ${quantity}: ${money(price)}`),
    ...(discount_val ? [`Discount: \u2013${money(discount_val)}${percent}`] : []),
    ...(shipping_option ? [shippingLine(shipping_option)] : []),
    ...(read.has_tax ? [`Tax: ${money(read.tax)}`] : []),
    '',
    `Total Price: ${money(read.total)}${payment_status === 'PAID' ? ' (PAID)' : ''}`,
    '',
    ...(payment_status === 'PARTIALLY_PAID' ? [`You've paid: ${money(read.amount_paid)}`, `Balance to be paid: ${money(read.amount_due)}`, ''] : []),
  ];
}

/** What a merchant sends to the buyer of an order: the bill, and the link to the order's own page. */
export function getOrderMessage(order: OrderRecord): string {
  const { customer, customer_details, payment_status, order_page } = readOrder(order);
  return [
    `Hi ${customer_details?.first_name || customer?.first_name || ''},`,
    '',
    'View your order details below',
    '',
    ...billLines(order),
    whatToDo[payment_status] ?? 'Kindly update your shipping details and make payment here;',
    order_page,
  ].join('\n');
}
