import { recordsIn, withChanges, withoutRecord } from '@/state/recordMap';
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import { UI_STATE_FETCHING_ORDERS_DONE } from '../constants';
import type { OrdersState } from '../types';
import type * as actions from './actions';

const initialState: OrdersState = {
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
  'orders/UPDATE_ORDERS': (state, { newOrders }) => ({ ...state, orders: { ...recordsIn(state.orders), ...newOrders } }),
  'orders/UPDATE_ORDER': (state, { order }) => ({ ...state, orders: withChanges(state.orders, order) }),
  'orders/REMOVE_ORDERS': (state, { ids }) => ({ ...state, orders: withoutRecord(state.orders, ...ids) }),
  'orders/SET_ORDER_FILTERS': (state, { filters }) => ({ ...state, filters }),
  'orders/SET_ORDER_FILTER_CURRENT_TAB': (state, { tab }) => ({ ...state, filterTabCurrentTab: tab }),
  SET_ORDERS_UI_STATE: (state, { uiState }) => (state.ui === uiState ? state : { ...state, ui: uiState }),
  SET_ORDERS_PAGINATION: (state, { data }) => ({ ...state, pagination: data }),
  'orders/SET_FIRST_ONLINE_ORDER': (state, { firstOnlineOrder }) => ({ ...state, firstOnlineOrder }),
  'orders/SHOW_TERMINAL_INFO_MODAL': (state, { status }) => ({ ...state, terminalInfoModalVisible: status }),
  'orders/SET_CREATE_ORDER_VISIT_COUNT_FOR_TERMINAL_INFO': (state) => ({
    ...state,
    createOrderVisitCountForTerminalInfo: (state.createOrderVisitCountForTerminalInfo || 0) + 1,
  }),
  'orders/RESET_CREATE_ORDER_VISIT_COUNT_FOR_TERMINAL_INFO': (state) => ({ ...state, createOrderVisitCountForTerminalInfo: 0 }),
});
