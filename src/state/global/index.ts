export * as GlobalActions from './actions';
export * as GlobalActionTypes from '../actionTypes';
export * as GlobalConstants from '@/constants/values';
export { GlobalReducer } from './reducer';
export * as GlobalSelectors from './selectors';
export * as GlobalUtils from './phoneNumber';
