import { lazy } from '@/navigation/core/lazy';

export { useCustomer, useCustomers } from './api/queries';
export { formatCustomerAddress, getCustomerName } from './logic/names';
export const CustomerList = lazy(() => import('./list/CustomerList'));
