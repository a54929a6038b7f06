import { createSelector } from 'reselect';
import { mapOf, newestFirst, recordsIn } from '@/state/recordMap';
import type { RootState } from '@/state/rootState';
import type { CustomerRecord } from '../types';

export const getAllCustomers = ({ customers }: RootState) => recordsIn(customers.customers);
export const getCustomerById = (state: RootState, id: number | string): CustomerRecord | null => getAllCustomers(state)[id] ?? null;
export const getFormattedCustomers = createSelector(getAllCustomers, newestFirst<CustomerRecord>);

export const resolveCustomersFromApi = mapOf<CustomerRecord>;
