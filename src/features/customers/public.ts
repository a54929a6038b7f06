import { lazy } from '@/navigation/core/lazy';

export { useCustomer, useCustomers } from './api/queries';
export { whatsAppAddressOf } from './logic/contacts';
export { formatCustomerAddress, getCustomerName } from './logic/names';
export const CustomerList = lazy(() => import('./list/CustomerList'));
