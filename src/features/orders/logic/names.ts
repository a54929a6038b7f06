import type { Subject } from '@/services/recordChanges';
import type { OrderRecord } from '../types';
import { readOrder } from './readOrder';

/** What a change of the order belongs to. */
export const orderSubject = (order: Pick<OrderRecord, 'id' | 'order_number'>): Subject => ({
  key: `order ${order.id}`,
  name: `Order #${readOrder(order).order_number}`,
});

/** Whose order it is, for its row in a list: the customer's name, else the buyer's as written on the order. */
export function buyerOf(order: OrderRecord): string {
  const { customer, customer_details: { first_name, last_name } = {} } = readOrder(order);
  return customer?.name || (first_name || last_name ? `${first_name} ${last_name}` : 'Unnamed Customer');
}
