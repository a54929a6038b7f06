export * as OrderActions from './actions';
export * as OrderConstants from '../constants';
export { OrderReducer } from './reducer';
export * as OrderUtils from '../logic/orderMessage';
