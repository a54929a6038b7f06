export * as kycActions from './actions';
export * as kycConstants from '../constants';
export { kycReducer } from './reducer';
export * as kycSelectors from './selectors';
