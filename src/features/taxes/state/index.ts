export * as TaxActions from './actions';
export * as TaxConstants from '../constants';
export { TaxReducer } from './reducer';
