/*
 * Builds the actions that carry expenses and their categories to the store. The two fetch actions
 * change nothing in the reducer: they start the saga, which sends what it fetched back through the
 * `set` actions. A removal does both, as the reducer drops the expense first and the saga then
 * refills the page.
 */
import type { Expense, ExpenseCategory, ExpensePagination, ExpensesState } from '../types';

export const FETCH_ALL_EXPENSES = 'expenses/FETCH_ALL_EXPENSES';
/**
 * The reducer writes this type out as a key of its own, so the two have to stay the same.
 */
export const REMOVE_EXPENSE = 'expenses/REMOVE_EXPENSE';
export const FETCH_ALL_EXPENSE_CATEGORIES = 'expenses/FETCH_ALL_EXPENSE_CATEGORIES';

interface PageWanted {
  /** Adds the page to the expenses that are kept; without it the page takes their place. */
  type?: 'more';
  /**
   * Left out, no page number is asked for, and the saga counts it as page 1.
   */
  page?: number;
}
/** Whatever becomes of the fetch, `callback` is called once, with nothing. */
export const fetchAllExpenses = (payload: PageWanted = { page: 1 }, callback: (() => void) | null = null) =>
  ({ type: FETCH_ALL_EXPENSES, payload, callback }) as const;
/**
 * Takes the place of the whole map. Joining a further page to what is kept is done by the saga
 * beforehand.
 */
export const setExpenses = (expenses: ExpensesState['expenses']) => ({ type: 'expenses/SET_EXPENSES', payload: { expenses } }) as const;
/**
 * Here the payload is the pagination itself, not wrapped in a field as in the others.
 */
export const setExpensesPagination = (pagination: ExpensePagination) => ({ type: 'expenses/SET_EXPENSES_PAGINATION', payload: pagination }) as const;
export const addExpense = (expense: Expense) => ({ type: 'expenses/ADD_EXPENSE', payload: { expense } }) as const;
/** Changes the given fields only. */
export const updateExpense = (expense: Expense) => ({ type: 'expenses/UPDATE_EXPENSE', payload: { expense } }) as const;
export const removeExpense = (expenseId: number | string) => ({ type: REMOVE_EXPENSE, payload: { expenseId } }) as const;

export const fetchAllExpenseCategories = () => ({ type: FETCH_ALL_EXPENSE_CATEGORIES }) as const;
export const setExpenseCategories = (expenseCategories: ExpensesState['expenseCategories']) =>
  ({ type: 'expenses/SET_EXPENSE_CATEGORIES', payload: { expenseCategories } }) as const;
export const addExpenseCategory = (expenseCategory: ExpenseCategory) => ({ type: 'expenses/ADD_EXPENSE_CATEGORY', payload: { expenseCategory } }) as const;
/** Changes the given fields only. */
export const updateExpenseCategory = (expenseCategory: Partial<ExpenseCategory> & { id: number }) =>
  ({ type: 'expenses/UPDATE_EXPENSE_CATEGORY', payload: { expenseCategory } }) as const;
export const removeExpenseCategory = (expenseCategoryId: number | string) =>
  ({ type: 'expenses/REMOVE_EXPENSE_CATEGORY', payload: { expenseCategoryId } }) as const;
