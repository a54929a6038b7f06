export * as CustomerActions from './actions';
export * as CustomerConstants from '../constants';
export { CustomerReducer } from './reducer';
export * as CustomerUtils from '../logic/names';
