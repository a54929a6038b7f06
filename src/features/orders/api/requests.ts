import { internalAPIResource } from '@/services/rest';
import { GET_ORDERS_URL } from '../constants';
import type { OrdersPage } from '../types';

/** Gives an operation, which serves a query and a prefetch alike. */
export const fetchOrders = (parameters: object, signal?: AbortSignal) => () => internalAPIResource().get<OrdersPage>(GET_ORDERS_URL(parameters), { signal });
