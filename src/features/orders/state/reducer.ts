import { sliceReducer } from '@/state/slice';
import { UI_STATE_FETCHING_ORDERS_DONE } from '../constants';
import type { OrdersState } from '../types';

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

export const OrderReducer = sliceReducer()(initialState, {});
