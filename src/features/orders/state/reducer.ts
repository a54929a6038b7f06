import { sliceReducer, type CreatorsOf } from '@/state/slice';
import { UI_STATE_FETCHING_ORDERS_DONE } from '../constants';
import type { OrdersState } from '../types';
import type * as actions from './actions';

export const initialState: OrdersState = {
  orders: null,
  filters: {},
  pagination: { currentPage: 1 },
  ui: UI_STATE_FETCHING_ORDERS_DONE,
  firstOnlineOrder: null,
  terminalInfoModalVisible: false,
  createOrderVisitCountForTerminalInfo: 0,
  filterTabCurrentTab: 'paid',
};

export const OrderReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'orders/UPDATE_ORDER': (state, { order }) => ({ ...state, orders: { ...state.orders, [order.id]: { ...state.orders?.[order.id], ...order } } }),
  'orders/SET_FIRST_ONLINE_ORDER': (state, { firstOnlineOrder }) => ({ ...state, firstOnlineOrder }),
});
