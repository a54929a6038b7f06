import { withRecord } from '@/state/recordMap';
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { DiscountsState } from '../types';
import type * as actions from './actions';

const initialState: DiscountsState = {
  discounts: null,
  coupons: null,
};

export const DiscountsReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'discounts/SET_COUPONS': (state, { coupons }) => ({ ...state, coupons }),
  'discounts/SET_DISCOUNTS': (state, { discounts }) => ({ ...state, discounts }),
  'discounts/ADD_DISCOUNT': (state, { discount }) => ({ ...state, discounts: withRecord(state.discounts, discount) }),
});
