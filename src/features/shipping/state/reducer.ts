import { sliceReducer } from '@/state/slice';
import type { ShippingState } from '../types';

export const initialState: ShippingState = {
  shippingTypes: null,
  deliveryCompanies: null,
};

export const ShippingReducer = sliceReducer()(initialState, {});
