import type { ActionCallback } from '@/state/slice';
import type { OrderRecord, OrdersState } from '../types';

export const FETCH_ALL_ORDERS = 'orders/FETCH_ALL_ORDERS';
export const FETCH_ORDER = 'orders/FETCH_ORDER';
export const UPDATE_ORDER_SHIPPING_INFO = 'orders/UPDATE_ORDER_SHIPPING_INFO';

/** Fetches the newest orders again. */
export const fetchAllOrders = (callback: ActionCallback | null = null) => ({ type: FETCH_ALL_ORDERS, callback }) as const;
export const fetchOrder = (id: number | string, callback: ActionCallback | null = null) => ({ type: FETCH_ORDER, payload: id, callback }) as const;
/** Saves a whole order for the sake of its delivery address. */
export const updateOrderShippingDetails = (id: number, updatedOrder: OrderRecord, callback: ActionCallback | null = null) =>
  ({ type: UPDATE_ORDER_SHIPPING_INFO, payload: { id, updatedOrder }, callback }) as const;

/** Each takes the place of the one that was kept. */
export const updateOrders = (newOrders: Record<string, OrderRecord>) => ({ type: 'orders/UPDATE_ORDERS', payload: { newOrders } }) as const;
/** Changes the given fields only. */
export const updateOrder = (order: OrderRecord) => ({ type: 'orders/UPDATE_ORDER', payload: { order } }) as const;
export const removeOrders = (ids: readonly number[]) => ({ type: 'orders/REMOVE_ORDERS', payload: { ids } }) as const;

export const setOrderFilters = (filters: OrdersState['filters']) => ({ type: 'orders/SET_ORDER_FILTERS', payload: { filters } }) as const;
export const setOrderFilterTabCurrentTab = (tab: OrdersState['filterTabCurrentTab']) =>
  ({ type: 'orders/SET_ORDER_FILTER_CURRENT_TAB', payload: { tab } }) as const;
export const setOrdersUIState = (uiState: string) => ({ type: 'SET_ORDERS_UI_STATE', payload: { uiState } }) as const;
export const setOrdersPagination = (data: OrdersState['pagination']) => ({ type: 'SET_ORDERS_PAGINATION', payload: { data } }) as const;

/** The shop's first order from its website, which the home screen celebrates; null once it has. */
export const setFirstOnlineOrder = (firstOnlineOrder: OrderRecord | null) =>
  ({ type: 'orders/SET_FIRST_ONLINE_ORDER', payload: { firstOnlineOrder } }) as const;

export const showTerminalInfoModal = (status: boolean) => ({ type: 'orders/SHOW_TERMINAL_INFO_MODAL', payload: { status } }) as const;
export const setCreateOrderVisitCount = () => ({ type: 'orders/SET_CREATE_ORDER_VISIT_COUNT_FOR_TERMINAL_INFO' }) as const;
export const resetCreateOrderVisitCount = () => ({ type: 'orders/RESET_CREATE_ORDER_VISIT_COUNT_FOR_TERMINAL_INFO' }) as const;
