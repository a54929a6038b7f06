import type { DiscountRecord, DiscountsState } from '../types';

export const FETCH_ALL_COUPONS = 'discounts/FETCH_ALL_COUPONS';
export const FETCH_ALL_DISCOUNTS = 'discounts/FETCH_ALL_DISCOUNTS';

// The worker's commands. Requests of the same names are called by `requests.`
export const fetchAllCoupons = () => ({ type: FETCH_ALL_COUPONS }) as const;
export const setCoupons = (coupons: DiscountsState['coupons']) => ({ type: 'discounts/SET_COUPONS', payload: { coupons } }) as const;
export const fetchAllDiscounts = () => ({ type: FETCH_ALL_DISCOUNTS }) as const;
export const setDiscounts = (discounts: DiscountsState['discounts']) => ({ type: 'discounts/SET_DISCOUNTS', payload: { discounts } }) as const;
export const addDiscount = (discount: DiscountRecord) => ({ type: 'discounts/ADD_DISCOUNT', payload: { discount } }) as const;
