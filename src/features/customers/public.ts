import { lazy } from '@/navigation/core/lazy';

export { refreshSavedCustomer } from './api/kept';
export { useCustomer, useCustomers } from './api/queries';
export { AddressFields } from './form/AddressFields';
export { avatarOf, whatsAppAddressOf } from './logic/contacts';
export { formatCustomerAddress, getCustomerName, shownName } from './logic/names';
export { fetchAllCustomers } from './state/actions';
export { getAllCustomers, getCustomerById, getFormattedCustomers } from './state/selectors';
export const CustomerList = lazy(() => import('./list/CustomerList'));
