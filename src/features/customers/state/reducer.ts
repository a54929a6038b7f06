import { sliceReducer } from '@/state/slice';
import type { CustomersState } from '../types';

export const initialState: CustomersState = {
  customers: null,
};

export const CustomerReducer = sliceReducer()(initialState, {});
