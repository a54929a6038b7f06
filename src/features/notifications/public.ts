export { getNotifications } from './state/actions';
export { getUnreadCount } from './state/selectors';
