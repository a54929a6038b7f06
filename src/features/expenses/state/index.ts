export * as ExpensesActions from './actions';
export * as ExpensesConstants from '../constants';
export { ExpensesReducer } from './reducer';
