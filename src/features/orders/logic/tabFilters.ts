import { isGiven } from '@/utils/answer';
import { readDate, type DateValue } from '@/utils/date';
import type { OrderFilters, OrdersTab, OrdersTabFilters } from '../types';

const statusesOf: Record<OrdersTab, string | undefined> = { paid: 'PAID,PARTIALLY_PAID', unpaid: 'UNPAID', pending: 'PENDING', all: undefined };

/** The filters that narrow the list. One that was chosen and emptied again stays among the others, without a value. */
export const appliedFilters = (filters: OrdersTabFilters) => (Object.keys(filters) as (keyof OrdersTabFilters)[]).filter((name) => isGiven(filters[name]));

/** A day is chosen together with the time at which it was chosen: what is meant is the whole day. */
const dayOf = (date: DateValue, edge: 'startOf' | 'endOf') => (date ? readDate(date)[edge]('day').toDate() : undefined);

/** What the Orders tab asks for. Its quick tabs count only while no filter does. */
export function ordersQuery(tab: OrdersTab, filters: OrdersTabFilters, search: string): OrderFilters {
  // By filter: one that is forgotten here would show as set and narrow nothing.
  const asked: Record<keyof OrdersTabFilters, OrderFilters> = {
    origin: { channel: filters.origin },
    orderDateFrom: { from_date: dayOf(filters.orderDateFrom, 'startOf') },
    orderDateTo: { to_date: dayOf(filters.orderDateTo, 'endOf') },
    shipping_status: { shipping_status: filters.shipping_status },
    status: { status: filters.status },
    payment_status: { paid_status: appliedFilters(filters).length > 0 ? filters.payment_status : statusesOf[tab] },
  };
  return Object.values(asked).reduce((query, part) => ({ ...query, ...part }), { search });
}
