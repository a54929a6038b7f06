import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/state/rootState';
import type { OrderRecord } from '../types';

/** The newest first. An order without a date keeps its place. */
function byAge(one: OrderRecord, other: OrderRecord) {
  if (!one.created_at || !other.created_at) return 0;
  return other.created_at.localeCompare(one.created_at) || other.id - one.id;
}

export const getFormattedOrders = createSelector((state: RootState) => state.orders.orders, (orders) => Object.values(orders ?? {}).sort(byAge));
