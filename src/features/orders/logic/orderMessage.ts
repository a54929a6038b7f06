import { formatPrice, type Amount } from '@/utils/money';
import type { OrderRecord } from '../types';

function shippingLine({ name, description, price_formatted, visible }: NonNullable<OrderRecord['shipping_option']>) {
  const about = visible ? ` (${description ? `${name} - ${description}` : name})` : '';
  return `Shipping Fee: ${price_formatted}${about}`;
}

const whatToDo: Record<string, string | undefined> = {
  PAID: 'You can view the order here;',
  PARTIALLY_PAID: 'Kindly complete the payment here;',
};

/** What a merchant sends to the buyer of an order: the bill, and the link to the order's own page. */
export function getOrderMessage(order: OrderRecord): string {
  const { items = [], discount_val, discount_type, shipping_option, has_tax, payment_status = '' } = order;
  const money = (amount: Amount) => formatPrice(amount, order.currency_code ?? 'NGN');
  const percent = discount_type === 'percentage' ? ` (${order.discount}%)` : '';
  const lines = [
    `Hi ${order.customer_details?.first_name || order.customer?.first_name || ''},`, '',
    'View your order details below', '',
    ...items.map(({ name, quantity, price }) => `${name} x ${quantity}: ${money(price)}`),
    ...(Number(discount_val) ? [`Discount: \u2013${money(discount_val)}${percent}`] : []),
    ...(shipping_option ? [shippingLine(shipping_option)] : []),
    ...(has_tax ? [`Tax: ${money(order.tax)}`] : []),
    '', `Total Price: ${money(order.total)}${payment_status === 'PAID' ? ' (PAID)' : ''}`, '',
    ...(payment_status === 'PARTIALLY_PAID' ? [`You've paid: ${money(order.amount_paid)}`, `Balance to be paid: ${money(order.amount_due)}`, ''] : []),
    whatToDo[payment_status] ?? 'Kindly update your shipping details and make payment here;',
    order.order_page,
  ];
  return lines.join('\n');
}
