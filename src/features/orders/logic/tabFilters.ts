import { isGiven } from '@/utils/answer';
import { readDate, type DateValue } from '@/utils/date';
import type { OrderFilters, OrdersTab, OrdersTabFilters } from '../types';

const statusesOf: Record<OrdersTab, string | undefined> = { paid: 'PAID,PARTIALLY_PAID', unpaid: 'UNPAID', pending: 'PENDING', all: undefined };

/** The filters that narrow the list. One that was chosen and emptied again stays among the others, without a value. */
export const appliedFilters = (filters: OrdersTabFilters) =>
  (Object.keys(filters) as (keyof OrdersTabFilters)[]).filter((name) => isGiven(filters[name]));

/** A day is chosen together with the time at which it was chosen: what is meant is the whole day. */
const dayOf = (date: DateValue, edge: 'startOf' | 'endOf') => (date ? readDate(date)[edge]('day').toDate() : undefined);

/** What the Orders tab asks for. Its quick tabs count only while no filter does. */
export function ordersQuery(tab: OrdersTab, filters: OrdersTabFilters, search: string): OrderFilters {
  const { origin, orderDateFrom, orderDateTo, payment_status, shipping_status, status } = filters;
  return {
    search, channel: origin, from_date: dayOf(orderDateFrom, 'startOf'), to_date: dayOf(orderDateTo, 'endOf'), shipping_status, status,
    paid_status: appliedFilters(filters).length > 0 ? payment_status : statusesOf[tab],
  };
}
