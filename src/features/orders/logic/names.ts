import { shownText } from '@/utils/text';
import type { OrderRecord } from '../types';
import { readOrder } from './readOrder';

/** Whose order it is, for its row in a list: the customer's name, else the buyer's as written on the order. */
export function buyerOf(order: OrderRecord): string {
  const { customer, customer_details: { first_name, last_name } } = readOrder(order);
  const name = shownText(customer?.name);
  if (name) return name;
  return first_name || last_name ? `${shownText(first_name)} ${shownText(last_name)}` : 'Unnamed Customer';
}
