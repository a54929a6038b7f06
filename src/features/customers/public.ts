import { lazy } from '@/navigation/core/lazy';

export { refreshSavedCustomer } from './api/kept';
export { useCustomer, useCustomers, useInifinteCustomerGroups, useInvalidCustomerContactMutation, useInvalidCustomerContacts } from './api/queries';
export { changeCustomer } from './api/requests';
export { CustomerPicture } from './contacts/CustomerPicture';
export { InvalidContactNotice } from './contacts/InvalidContactNotice';
export { InvalidMark } from './contacts/InvalidMark';
export { AddressFields } from './form/AddressFields';
export { avatarOf, whatsAppAddressOf } from './logic/contacts';
export { customerSubject, formatCustomerAddress, getCustomerName, shownName, writerSubject } from './logic/names';
export { readCustomer } from './logic/readCustomer';
export { fetchAllCustomers } from './state/actions';
export { getAllCustomers, getCustomerById, getFormattedCustomers } from './state/selectors';
export const CustomerList = lazy(() => import('./list/CustomerList'));
