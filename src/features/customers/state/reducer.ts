import { withChanges, withoutRecord } from '@/state/recordMap';
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { CustomersState } from '../types';
import type * as actions from './actions';

const initialState: CustomersState = {
  customers: null,
};

export const CustomerReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'customers/SET_CUSTOMERS': (state, { customers }) => ({ ...state, customers }),
  'customers/UPDATE_CUSTOMER': (state, { customer }) => ({ ...state, customers: withChanges(state.customers, customer) }),
  'customers/REMOVE_CUSTOMER': (state, { id }) => ({ ...state, customers: withoutRecord(state.customers, id) }),
});
