import { sliceReducer } from '@/state/slice';
import type { DiscountsState } from '../types';

export const initialState: DiscountsState = {
  discounts: null,
  coupons: null,
};

export const DiscountsReducer = sliceReducer()(initialState, {});
