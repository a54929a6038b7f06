import { createSelector } from 'reselect';
import { mapOf, newestFirst, recordsIn } from '@/state/recordMap';
import type { RootState } from '@/state/rootState';
import { listOf } from '@/utils/answer';
import type { OrderRecord, OrdersTab } from '../types';

export const getOrderState = ({ orders }: RootState) => orders;
export const getAllOrders = (state: RootState) => recordsIn(getOrderState(state).orders);
/** The newest first, by their ids where several were recorded at once. */
export const getFormattedOrders = createSelector(getAllOrders, (orders) => newestFirst(listOf(Object.values(orders)).sort((one, other) => other.id - one.id)));
export const getFirstOnlineOrder = (state: RootState) => getOrderState(state).firstOnlineOrder;
export const getOrderFilterCurrentTab = (state: RootState): OrdersTab => getOrderState(state).filterTabCurrentTab ?? 'paid';
export const getTerminalInfoModalVisible = (state: RootState) => getOrderState(state).terminalInfoModalVisible;
export const getCreateOrderVisitCountForTerminalInfo = (state: RootState) => getOrderState(state).createOrderVisitCountForTerminalInfo;

export const resolveOrdersFromApi = mapOf<OrderRecord>;
