import type { OrderRecord } from '../types';
import { readOrder } from './readOrder';

/** How an order is resolved whose goods the stock does not cover: the excess is refunded, all of it, or the stock is raised. */
export type ResolveAction = 'REFUND' | 'REFUND ALL' | 'FULFIL';

export const unsuppliedItems = (order: OrderRecord) => readOrder(order).items.filter(({ unavailable_quantity }) => unavailable_quantity !== 0);

/** What the goods cost that can't be supplied. */
export const excessRefundOf = (order: OrderRecord) =>
  unsuppliedItems(order).reduce((sum, { unavailable_quantity, price }) => sum + unavailable_quantity * price, 0);

/** This many lines stay when the others are put away. */
const FEW = 2;

/** An order's lines as they are shown: what the stock does not cover stands first, and stays whole when the list is closed. */
export function shownItems(order: OrderRecord, isOpen: boolean) {
  const missing = unsuppliedItems(order);
  const all = [...missing, ...readOrder(order).items.filter((item) => !missing.includes(item))];
  return isOpen ? all : all.slice(0, Math.max(FEW, missing.length));
}
