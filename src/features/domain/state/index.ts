import * as addresses from '../logic/addresses';
import { copyIPAddress } from '../logic/copyIPAddress';

export * as DomainActions from './actions';
export * as DomainConstants from '../constants';
export { DomainReducer } from './reducer';
export const DomainUtils = { ...addresses, copyIPAddress };
