import { madeOf } from '@/state/recordMap';
import { expenseCategoryValues, isExpenseOf } from '../logic/expenseForm';
import type { ExpenseCategoryRequest, ExpenseRequest } from '../types';
import { expensesOn, fetchExpenseCategories } from './requests';

// What was made though its answer was lost.

/** The same may be spent twice in a day: it is newer than all that there were `before`. */
export const findMadeExpense = async (sent: ExpenseRequest, before: number) =>
  (await expensesOn(1)).find((expense) => expense.id > before && isExpenseOf(expense, sent));

export async function findMadeExpenseCategory(sent: ExpenseCategoryRequest) {
  const category = madeOf(await fetchExpenseCategories(new AbortController().signal), sent, expenseCategoryValues);
  return category && { success: true, category };
}
