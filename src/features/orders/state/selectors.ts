import { createSelector } from 'reselect';
import { mapOf, newestFirst, recordsIn } from '@/state/recordMap';
import type { RootState } from '@/state/rootState';
import { listOf } from '@/utils/answer';
import type { OrderRecord, OrdersTab } from '../types';

export const getAllOrders = ({ orders }: RootState) => recordsIn(orders.orders);
/** The newest first, by their ids where several were recorded at once. */
export const getFormattedOrders = createSelector(getAllOrders, (orders) => newestFirst(listOf(Object.values(orders)).sort((one, other) => other.id - one.id)));
export const getFirstOnlineOrder = (state: RootState) => state.orders.firstOnlineOrder;
export const getOrderFilterCurrentTab = (state: RootState): OrdersTab => state.orders.filterTabCurrentTab ?? 'paid';
export const getTerminalInfoModalVisible = (state: RootState) => state.orders.terminalInfoModalVisible;
export const getCreateOrderVisitCountForTerminalInfo = (state: RootState) => state.orders.createOrderVisitCountForTerminalInfo;

export const resolveOrdersFromApi = mapOf<OrderRecord>;
