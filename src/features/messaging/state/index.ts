export * as MessagingActions from './actions';
export * as MessagingConstants from '../constants';
export { MessagingReducer } from './reducer';
