export { setCustomerFilters } from './state/actions';
