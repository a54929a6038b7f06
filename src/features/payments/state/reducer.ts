import { sliceReducer } from '@/state/slice';
import type { TransactionsState } from '../types';

export const initialState: TransactionsState = {
  uIrefreshing: false,
  settlements: { data: [] },
  transactionSummary: null,
};

export const TransactionsReducer = sliceReducer()(initialState, {});
