export * as StaffAccountActions from './actions';
export * as StaffAccountConstants from '../constants';
export { StaffAccountReducer } from './reducer';
