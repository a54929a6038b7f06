import { billLines, readOrder } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { recordsOf, textOf } from '@/utils/answer';

/** What a customer reads of the products that were chosen. By their ids, as they are held, they stand in the order of these. */
export const productText = (chosen: Record<string, unknown>) =>
  recordsOf(Object.values(chosen))
    .map((product) =>
      [product.name, product.price_formatted, product.url]
        .map(textOf)
        .filter(Boolean)
        .map((line) => `${line}\n`)
        .join(''),
    )
    .join('\n');

const requests: Record<string, string | undefined> = {
  PAID: 'You can view the order here;',
  PARTIALLY_PAID: 'Kindly confirm the order and complete the payment here;',
};

/** What a customer reads of an order that was recorded in the conversation. */
export function orderSummary(order: OrderRecord, name: string): string {
  const { payment_status, order_page } = readOrder(order);
  const request = requests[payment_status] ?? 'Kindly confirm the order and make payment here;';
  return [`Hi ${name},`, '', 'I have created an order for you:', '', ...billLines(order), request, order_page].join('\n');
}
