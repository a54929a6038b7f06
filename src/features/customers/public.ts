export { useCustomer, useCustomers } from './api/queries';
export { formatCustomerAddress, getCustomerName } from './logic/names';
