import type { CustomerRecord, CustomersState } from '../types';

export const FETCH_ALL_CUSTOMERS = 'customers/FETCH_ALL_CUSTOMERS';

/** Takes the place of all customers that were kept. */
export const setCustomers = (customers: CustomersState['customers']) => ({ type: 'customers/SET_CUSTOMERS', payload: { customers } }) as const;
/** Changes the given fields only. */
export const updateCustomer = (customer: CustomerRecord) => ({ type: 'customers/UPDATE_CUSTOMER', payload: { customer } }) as const;
export const removeCustomer = (id: number) => ({ type: 'customers/REMOVE_CUSTOMER', payload: { id } }) as const;
/** Fetches the newest customers again. */
export const fetchAllCustomers = () => ({ type: FETCH_ALL_CUSTOMERS }) as const;
