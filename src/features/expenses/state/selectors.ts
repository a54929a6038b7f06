/*
 * Reads the expenses slice for screens and the saga, and names the functions that turn fetched
 * lists into maps by id. The formatted lists are remembered by reselect and sorted anew only when
 * their map is another one.
 */
import { createSelector } from 'reselect';
import { mapOf, newestFirst, recordsIn } from '@/state/recordMap';
import type { RootState } from '@/state/rootState';
import { textOf } from '@/utils/answer';
import type { Expense, ExpenseCategory } from '../types';

export const getExpenses = ({ expenses }: RootState) => expenses;

/**
 * Gives a map even before the first fetch. Whoever has to tell "not fetched" from "none" reads
 * `getExpenses`, as the prefetch does.
 */
export const getAllExpenseCategories = ({ expenses }: RootState) => recordsIn(expenses.expenseCategories);
export const getFormattedExpenseCategories = createSelector(getAllExpenseCategories, newestFirst<ExpenseCategory>);
export const getExpenseCategoriesForSelect = (categories: ExpenseCategory[]) => categories.map(({ id, name }) => ({ value: id, label: textOf(name) }));

export const getAllExpenses = ({ expenses }: RootState) => recordsIn(expenses.expenses);
export const getFormattedExpenses = createSelector(getAllExpenses, newestFirst<Expense>);
export const getExpensesPagination = (state: RootState) => getExpenses(state).expensePagination;

export const resolveExpenseCategoriesFromApi = mapOf<ExpenseCategory>;
export const resolveExpensesFromApi = mapOf<Expense>;
