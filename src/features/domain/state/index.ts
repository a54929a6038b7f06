export * as DomainActions from './actions';
export * as DomainConstants from '../constants';
export { DomainReducer } from './reducer';
export * as DomainUtils from '../logic/domain';
