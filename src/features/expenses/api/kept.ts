import { dispatch } from '@/state/dispatch';
import { withoutShop } from '@/state/recordMap';
import * as actions from '../state/actions';
import type { Expense, ExpenseCategory } from '../types';

/**
 * To be called after every change of an expense, with what the answer brings of it, also after one whose answer was lost. A changed one
 * leaves the others as they are: fetched again, a list read to its end would start anew.
 */
export function refreshExpenses(saved?: Expense, isNew = false): void {
  if (saved) dispatch((isNew ? actions.addExpense : actions.updateExpense)(withoutShop(saved)));
  if (!saved || isNew) dispatch(actions.fetchAllExpenses());
}

export function forgetDeletedExpense(id: number): void {
  dispatch(actions.removeExpense(id));
}

/** The same for a category. */
export function refreshExpenseCategories(saved?: ExpenseCategory, isNew = false): void {
  if (saved) dispatch((isNew ? actions.addExpenseCategory : actions.updateExpenseCategory)(withoutShop(saved)));
  // Whatever is kept counts as all there is. Were it this one alone, the others would never be fetched.
  dispatch(actions.fetchAllExpenseCategories());
}

export function forgetDeletedExpenseCategory(id: number): void {
  dispatch(actions.removeExpenseCategory(id));
  dispatch(actions.fetchAllExpenseCategories());
}
