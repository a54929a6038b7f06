import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/state/rootState';
import { textOf } from '@/utils/answer';
import { resolveArrayToObject } from '@/utils/object';
import type { CustomerRecord } from '../types';

const none: Record<string, CustomerRecord> = {};

/** The newest first. A customer without a date keeps the place. */
function byAge(one: CustomerRecord, other: CustomerRecord) {
  const [time, otherTime] = [textOf(one.created_at), textOf(other.created_at)];
  return time && otherTime ? otherTime.localeCompare(time) : 0;
}

export const getAllCustomers = (state: RootState) => state.customers.customers ?? none;
export const getCustomerById = (state: RootState, id: number | string): CustomerRecord | null => getAllCustomers(state)[id] ?? null;
export const getFormattedCustomers = createSelector(getAllCustomers, (customers) => Object.values(customers).sort(byAge));

export const resolveCustomersFromApi = (customers: CustomerRecord[]) => resolveArrayToObject(customers, 'id');
