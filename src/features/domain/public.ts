export { fetchDomains } from './state/actions';
