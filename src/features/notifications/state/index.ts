export * as NotificationActions from './actions';
export * as NotificationConstants from '../constants';
export { NotificationReducer } from './reducer';
