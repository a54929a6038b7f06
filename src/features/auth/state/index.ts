import { howMerchantFoundUsOutOptions, ZAVLO_BUSINESS_SECTORS } from '../constants';

export * as AuthActions from './actions';
export * as AuthConstants from '../constants';
export { AuthReducer } from './reducer';
export const AuthUtils = { howMerchantFoundUsOutOptions, ZAVLO_BUSINESS_SECTORS };
