export { useOrders } from './api/queries';
export { getOrderMessage } from './logic/orderMessage';
export { fetchOrder, setFirstOnlineOrder } from './state/actions';
export { getFormattedOrders } from './state/selectors';
