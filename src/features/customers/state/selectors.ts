import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/state/rootState';
import { resolveArrayToObject } from '@/utils/object';
import type { CustomerRecord } from '../types';

const none: Record<string, CustomerRecord> = {};

/** The newest first. A customer without a date keeps the place. */
const byAge = (one: CustomerRecord, other: CustomerRecord) =>
  (one.created_at && other.created_at ? other.created_at.localeCompare(one.created_at) : 0);

export const getAllCustomers = (state: RootState) => state.customers.customers ?? none;
export const getCustomerById = (state: RootState, id: number | string): CustomerRecord | null => getAllCustomers(state)[id] ?? null;
export const getFormattedCustomers = createSelector(getAllCustomers, (customers) => Object.values(customers).sort(byAge));

export const resolveCustomersFromApi = (customers: CustomerRecord[]) => resolveArrayToObject(customers, 'id');
