import { dispatch } from '@/state/dispatch';
import { withoutShop } from '@/state/recordMap';
import * as actions from '../state/actions';
import type { Expense, ExpenseCategory } from '../types';

// To be called after every change, with what the answer brings of the record.

/** Shows an expense as soon as the back end has it: its receipt may still be on the way. */
export function keepExpense(saved: Expense, isNew = false): void {
  dispatch((isNew ? actions.addExpense : actions.updateExpense)(withoutShop(saved)));
}

/**
 * Fetches the first page again and ends with it: for a new expense, or one of which nobody knows whether it was saved. A changed one leaves
 * the list as it is, which may have been read to its end.
 */
export const refreshExpenses = () => new Promise<void>((resolve) => { dispatch(actions.fetchAllExpenses(undefined, resolve)); });

export function forgetDeletedExpense(id: number): void {
  dispatch(actions.removeExpense(id));
}

export function refreshExpenseCategories(saved?: ExpenseCategory, isNew = false): void {
  if (saved) dispatch((isNew ? actions.addExpenseCategory : actions.updateExpenseCategory)(withoutShop(saved)));
  // Whatever is kept counts as all there is. Were it this one alone, the others would never be fetched.
  dispatch(actions.fetchAllExpenseCategories());
}

export function forgetDeletedExpenseCategory(id: number): void {
  dispatch(actions.removeExpenseCategory(id));
  dispatch(actions.fetchAllExpenseCategories());
}
