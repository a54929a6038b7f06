import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/state/rootState';
import { recordsOf, textOf } from '@/utils/answer';
import { resolveArrayToObject } from '@/utils/object';
import type { OrderRecord, OrdersTab } from '../types';

/** The newest first. An order without a date keeps its place. */
function byAge(one: OrderRecord, other: OrderRecord) {
  const [time, otherTime] = [textOf(one.created_at), textOf(other.created_at)];
  return time && otherTime ? otherTime.localeCompare(time) || other.id - one.id : 0;
}

const none: Record<string, OrderRecord> = {};

export const getAllOrders = (state: RootState) => state.orders.orders ?? none;
export const getFormattedOrders = createSelector(getAllOrders, (orders) => Object.values(orders).sort(byAge));
export const getFirstOnlineOrder = (state: RootState) => state.orders.firstOnlineOrder;
export const getOrderFilterCurrentTab = (state: RootState): OrdersTab => state.orders.filterTabCurrentTab ?? 'paid';
export const getTerminalInfoModalVisible = (state: RootState) => state.orders.terminalInfoModalVisible;
export const getCreateOrderVisitCountForTerminalInfo = (state: RootState) => state.orders.createOrderVisitCountForTerminalInfo;

export const resolveOrdersFromApi = (orders: OrderRecord[] | null | undefined): Record<string, OrderRecord> =>
  resolveArrayToObject(recordsOf(orders), 'id') as unknown as Record<string, OrderRecord>;
