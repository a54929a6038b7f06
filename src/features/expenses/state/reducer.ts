import { sliceReducer } from '@/state/slice';
import type { ExpensesState } from '../types';

export const initialState: ExpensesState = {
  expenseCategories: null,
  expenses: null,
  expensePagination: null,
};

export const ExpensesReducer = sliceReducer()(initialState, {});
