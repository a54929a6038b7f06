import { Request } from '@/services/rest';
import { stateNow } from '@/state/dispatch';
import { fetchOver } from '@/state/sliceRecords';
import { acceptedAnswer, listOf } from '@/utils/answer';
import {
  ADD_EXPENSE_CATEGORY_URL,
  ADD_EXPENSE_URL,
  EXPENSES_PAGINATION_LIMIT,
  GET_EXPENSE_CATEGORIES_URL,
  GET_EXPENSES_URL,
  REMOVE_EXPENSE_CATEGORY_URL,
  REMOVE_EXPENSE_URL,
  UPDATE_EXPENSE_CATEGORY_URL,
  UPDATE_EXPENSE_URL,
  UPLOAD_RECEIPT_URL,
} from '../constants';
import { getFormattedExpenses, resolveExpenseCategoriesFromApi } from '../state/selectors';
import type { Expense, ExpenseCategory, ExpenseCategoryRequest, ExpenseRequest, ExpensesPage } from '../types';

interface Done {
  success?: boolean;
}

export const fetchExpenses = (page: number | undefined, signal: AbortSignal) =>
  Request.get<{ expenses?: ExpensesPage }>({ path: GET_EXPENSES_URL({ limit: EXPENSES_PAGINATION_LIMIT, page }), signal });

export async function expensesOn(page: number) {
  const { expenses } = acceptedAnswer(await fetchExpenses(page, new AbortController().signal));
  return listOf(expenses?.data);
}

/**
 * One as it is by now, for a save that sends all of it. It is on the page where it was, or on the next one if others were added since. That it is
 * gone is for the save to find out.
 */
export async function newestExpense(known: Expense): Promise<Expense> {
  const isIt = ({ id }: Expense) => id === known.id;
  const place = Math.max(0, getFormattedExpenses(stateNow()).findIndex(isIt));
  const page = Math.floor(place / EXPENSES_PAGINATION_LIMIT) + 1;
  return (await expensesOn(page)).find(isIt) ?? (await expensesOn(page + 1)).find(isIt) ?? known;
}

/** As the slice keeps them. An answer without a list says nothing of them. */
export const fetchExpenseCategories = (signal: AbortSignal) =>
  fetchOver(
    ({ expenses }) => expenses.expenseCategories,
    async () => {
      const { categories } = acceptedAnswer(await Request.get<{ categories?: ExpenseCategory[] }>({ path: GET_EXPENSE_CATEGORIES_URL(), signal }));
      if (!Array.isArray(categories)) throw new Error('The answer holds no categories');
      return resolveExpenseCategoriesFromApi(categories);
    },
  );

// All that follow are done only if `success` says so. `saveExpense` changes the one with the id; without an id it makes a new one.

export const saveExpense = (body: ExpenseRequest, id?: number) => {
  const send = id === undefined ? Request.post : Request.put;
  return send<Done & { expense?: Expense }>({ path: id === undefined ? ADD_EXPENSE_URL() : UPDATE_EXPENSE_URL(id), body });
};
/** `type` tells whether the expense was there before its receipt. */
export const uploadReceipt = (id: number, image: { uri: string; base64: string }, type: 'create' | 'edit') =>
  Request.post<Done>({ path: UPLOAD_RECEIPT_URL(id), image, imageName: 'attachment_receipt', type });
export const deleteExpense = (id: number) => Request.delete<Done>({ path: REMOVE_EXPENSE_URL(id) });

interface SavedCategory extends Done {
  category?: ExpenseCategory;
}
export const performAddExpenseCategory = (body: ExpenseCategoryRequest) => Request.post<SavedCategory>({ path: ADD_EXPENSE_CATEGORY_URL(), body });
export const performUpdateExpenseCategory = (id: number, body: ExpenseCategoryRequest) =>
  Request.put<SavedCategory>({ path: UPDATE_EXPENSE_CATEGORY_URL(id), body });
export const deleteExpenseCategory = (id: number) => Request.delete<Done>({ path: REMOVE_EXPENSE_CATEGORY_URL(id) });

/** One as it is by now, for a save that sends all of it. That it is gone is for the save to find out. */
export const newestExpenseCategory = async (known: ExpenseCategory) => (await fetchExpenseCategories(new AbortController().signal))[known.id] ?? known;
