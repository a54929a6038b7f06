import dayjs from 'dayjs';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { queryKey } from '@/services/queryKey';
import { usePagedQuery } from '@/services/usePagedQuery';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { ORDERS_LIST_PAGINATION_LIMIT } from '../constants';
import type { OrdersPage } from '../types';
import { fetchOrders } from './requests';

interface OrderFilters {
  search?: string;
  customer_id?: number | string;
  from_date?: string | Date | null;
  to_date?: string | Date | null;
  [other: string]: unknown;
}

const asTime = (date: OrderFilters['from_date']) => (date ? dayjs(date).format('DD/MM/YYYY[T]HH:mm:ss') : undefined);

/** The orders of the current location. Another location is another list. */
export function useOrders(filters: OrderFilters, enabled = true) {
  const location_id = useAppSelector(getCurrentLocation)?.id;
  const store_id = useAppSelector(({ settings }) => settings.store?.id);
  return usePagedQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_ORDERS, { ...filters, store_id, location_id }),
    fetchPage: (page, signal) => fetchOrders({
      page, ...filters, from_date: asTime(filters.from_date), to_date: asTime(filters.to_date), location_id,
    }, signal)(),
    pageOf: ({ orders }: OrdersPage) => orders,
    pageSize: ORDERS_LIST_PAGINATION_LIMIT,
    enabled,
  });
}
