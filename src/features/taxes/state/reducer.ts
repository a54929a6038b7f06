import { sliceReducer } from '@/state/slice';
import type { TaxState } from '../types';

export const initialState: TaxState = {
  taxTypes: null,
};

export const TaxReducer = sliceReducer()(initialState, {});
