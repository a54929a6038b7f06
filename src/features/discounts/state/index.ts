export * as DiscountsActions from './actions';
export * as DiscountsConstants from '../constants';
export { DiscountsReducer } from './reducer';
export * as DiscountsUtils from '../logic/couponCode';
