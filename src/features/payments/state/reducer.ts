import { sliceReducer, type CreatorsOf } from '@/state/slice';
import { listOf } from '@/utils/answer';
import type { TransactionsState } from '../types';
import type * as actions from './actions';

const initialState: TransactionsState = {
  uIrefreshing: false,
  settlements: { data: [] },
  transactionSummary: null,
};

export const TransactionsReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'transactions/SET_TRANSACTION_SUMMARY': (state, { transactionSummary }) => ({ ...state, transactionSummary }),
  'transactions/SET_UI_STATE': (state, { uIrefreshing }) => ({ ...state, uIrefreshing }),
  'settlements/SET_SETTLEMENTS': (state, { settlements }) => ({ ...state, settlements }),
  'settlements/SET_SETTLEMENT': (state, { settlement, transaction_date }) => ({
    ...state,
    settlements: {
      ...state.settlements,
      data:
        state.settlements.data &&
        listOf(state.settlements.data).map((row) => (row.transaction_date === transaction_date ? { ...row, settlement_info: settlement } : row)),
    },
  }),
});
