import type { CustomerRecord } from '@/features/customers/types';
import { readDate } from '@/utils/date';
import { makeLowerCase } from '@/utils/text';
import type { OrderRecord } from '../types';
import { readOrder } from './readOrder';

/** Whether a text is found in an order: its goods, id, buyer, day ("Tue Mar 05 2024"), total or statuses. */
export function searchOrders(query: string | undefined, order: OrderRecord, customers: Record<string, Pick<CustomerRecord, 'name'> | undefined>): boolean {
  const { id, items, customer_id, order_date, status, payment_status, shipping_status } = readOrder(order);
  const texts = [
    ...items.flatMap((item) => [item.name, item.description, item.id]),
    `#${id}`,
    customer_id && customers[customer_id]?.name,
    order_date && readDate(order_date).format('ddd MMM DD YYYY'),
    order.total,
    status,
    payment_status,
    shipping_status,
  ];
  const wanted = makeLowerCase(query);
  return texts.some((text) => makeLowerCase(text).includes(wanted));
}
