import { dispatch } from '@/state/dispatch';
import { refreshFigures } from '@/state/global/refreshFigures';
import { withoutShop } from '@/state/recordMap';
import { sliceRecords } from '@/state/sliceRecords';
import * as actions from '../state/actions';
import type { Expense } from '../types';

/** Shows an expense as soon as the back end has it: its receipt may still be on the way. */
export function keepExpense(saved: Expense, isNew = false): void {
  dispatch((isNew ? actions.addExpense : actions.updateExpense)(withoutShop(saved)));
  refreshFigures();
}

/**
 * Fetches the first page again and ends with it: for a new expense, or one of which nobody knows whether it was saved. A changed one leaves
 * the list as it is, which may have been read to its end.
 */
export const refreshExpenses = () =>
  new Promise<void>((resolve) => {
    dispatch(actions.fetchAllExpenses(undefined, resolve));
  });

export function forgetDeletedExpense(id: number): void {
  dispatch(actions.removeExpense(id));
  refreshFigures();
}

const categories = sliceRecords({
  add: actions.addExpenseCategory,
  update: actions.updateExpenseCategory,
  remove: actions.removeExpenseCategory,
  fetchAll: actions.fetchAllExpenseCategories,
});
export const refreshExpenseCategories = categories.saved;
export const forgetDeletedExpenseCategory = categories.deleted;
