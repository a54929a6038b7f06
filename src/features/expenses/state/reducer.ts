/*
 * Keeps the expenses, their categories and the pagination of the last page. Each handler returns a
 * new state in which one of the three is replaced, and the `set` handlers take over what the saga
 * or a screen hands them as it is. An expense that is added or updated first passes through
 * `withCategory`, which reads the categories kept in the same state, so these have to be there
 * before it for the lookup to find one.
 */
import { recordsIn, withChanges, withoutRecord, withRecord } from '@/state/recordMap';
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { Expense, ExpensesState } from '../types';
import type * as actions from './actions';

/**
 * Null means not fetched yet, which an empty map does not: the prefetch at the start fetches only
 * where it finds null.
 */
const initialState: ExpensesState = {
  expenseCategories: null,
  expenses: null,
  expensePagination: null,
};

/** The list calls an expense by its category, which the answer to a save may lack. */
function withCategory<Changed extends Expense>({ expenseCategories }: ExpensesState, expense: Changed): Changed {
  // A category that comes with the expense wins, and null counts as missing. The id may be a
  // number or text, so 4 and "4" both find the key "4"; an unknown id leaves the expense as it
  // came.
  const category = expense.category ?? recordsIn(expenseCategories)[String(expense.expense_category_id)];
  return category ? { ...expense, category } : expense;
}

export const ExpensesReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'expenses/SET_EXPENSES': (state, { expenses }) => ({ ...state, expenses }),
  'expenses/SET_EXPENSES_PAGINATION': (state, expensePagination) => ({ ...state, expensePagination }),
  'expenses/ADD_EXPENSE': (state, { expense }) => ({ ...state, expenses: withRecord(state.expenses, withCategory(state, expense)) }),
  'expenses/UPDATE_EXPENSE': (state, { expense }) => ({ ...state, expenses: withChanges(state.expenses, withCategory(state, expense)) }),
  'expenses/REMOVE_EXPENSE': (state, { expenseId }) => ({ ...state, expenses: withoutRecord(state.expenses, expenseId) }),
  'expenses/SET_EXPENSE_CATEGORIES': (state, { expenseCategories }) => ({ ...state, expenseCategories }),
  'expenses/ADD_EXPENSE_CATEGORY': (state, { expenseCategory }) => ({ ...state, expenseCategories: withRecord(state.expenseCategories, expenseCategory) }),
  'expenses/UPDATE_EXPENSE_CATEGORY': (state, { expenseCategory }) => ({ ...state, expenseCategories: withChanges(state.expenseCategories, expenseCategory) }),
  'expenses/REMOVE_EXPENSE_CATEGORY': (state, { expenseCategoryId }) => ({
    ...state,
    expenseCategories: withoutRecord(state.expenseCategories, expenseCategoryId),
  }),
});
