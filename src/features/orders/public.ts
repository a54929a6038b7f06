export { fetchOrder, setFirstOnlineOrder } from './state/actions';
