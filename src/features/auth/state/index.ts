export * as AuthActions from './actions';
export * as AuthConstants from '../constants';
export { AuthReducer } from './reducer';
