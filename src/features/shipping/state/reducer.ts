/*
 * Keeps the shipping types and delivery companies by id. Each handler returns a new state in which
 * one of the two maps is replaced and the other is carried over by the spread.
 */
import { withChanges, withoutRecord, withRecord } from '@/state/recordMap';
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { ShippingState } from '../types';
import type * as actions from './actions';

/**
 * Null stands for not fetched, which differs from an empty map: that one says there are none.
 */
const initialState: ShippingState = {
  shippingTypes: null,
  deliveryCompanies: null,
};

export const ShippingReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'shipping/SET_SHIPPING_TYPES': (state, { shippingTypes }) => ({ ...state, shippingTypes }),
  'shipping/ADD_SHIPPING_TYPE': (state, { shippingType }) => ({ ...state, shippingTypes: withRecord(state.shippingTypes, shippingType) }),
  'shipping/UPDATE_SHIPPING_TYPE': (state, { shippingType }) => ({ ...state, shippingTypes: withChanges(state.shippingTypes, shippingType) }),
  'shipping/REMOVE_SHIPPING_TYPE': (state, { shippingTypeId }) => ({ ...state, shippingTypes: withoutRecord(state.shippingTypes, shippingTypeId) }),
  'shipping/SET_DELIVERY_COMPANIES': (state, { deliveryCompanies }) => ({ ...state, deliveryCompanies }),
});
