import { withChanges, withoutRecord, withRecord } from '@/state/recordMap';
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { TaxState } from '../types';
import type * as actions from './actions';

const initialState: TaxState = {
  taxTypes: null,
};

export const TaxReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'tax/SET_TAX_TYPES': (state, { taxTypes }) => ({ ...state, taxTypes }),
  'tax/ADD_TAX_TYPE': (state, { taxType }) => ({ ...state, taxTypes: withRecord(state.taxTypes, taxType) }),
  'tax/UPDATE_TAX_TYPE': (state, { taxType }) => ({ ...state, taxTypes: withChanges(state.taxTypes, taxType) }),
  'tax/REMOVE_TAX_TYPE': (state, { taxTypeId }) => ({ ...state, taxTypes: withoutRecord(state.taxTypes, taxTypeId) }),
});
