export * as TransactionsActions from './actions';
export * as TransactionsConstants from '../constants';
export { TransactionsReducer } from './reducer';
