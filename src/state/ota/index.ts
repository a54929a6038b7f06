export * as OTAActions from './actions';
export { OTAReducers } from './reducer';
