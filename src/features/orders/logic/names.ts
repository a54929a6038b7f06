import type { OrderRecord } from '../types';
import { readOrder } from './readOrder';

/** Whose order it is, for its row in a list: the customer's name, else the buyer's as written on the order. */
export function buyerOf(order: OrderRecord): string {
  const { customer, customer_details: { first_name, last_name } = {} } = readOrder(order);
  return customer?.name || (first_name || last_name ? `${first_name} ${last_name}` : 'Unnamed Customer');
}
