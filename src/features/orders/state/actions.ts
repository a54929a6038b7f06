import type { ActionCallback } from '@/state/slice';
import type { OrderRecord } from '../types';

export const FETCH_ORDER = 'orders/FETCH_ORDER';

export const fetchOrder = (id: number | string, callback: ActionCallback | null = null) => ({ type: FETCH_ORDER, payload: id, callback }) as const;
export const updateOrder = (order: OrderRecord) => ({ type: 'orders/UPDATE_ORDER', payload: { order } }) as const;
/** The shop's first order from its website, which the home screen celebrates; null once it has. */
export const setFirstOnlineOrder = (firstOnlineOrder: object | null) => ({ type: 'orders/SET_FIRST_ONLINE_ORDER', payload: { firstOnlineOrder } }) as const;
