import { withoutShop } from '@/state/recordMap';
import { store } from '@/state/store';
import { acceptedAnswer } from '@/utils/answer';
import * as actions from '../state/actions';
import { getAllExpenseCategories, getExpensesPagination, resolveExpenseCategoriesFromApi } from '../state/selectors';
import type { Expense, ExpenseCategory } from '../types';
import { fetchExpenseCategories } from './requests';

/** The answer to a save may lack the category, by which the list calls the expense. */
function withCategory(expense: Expense): Expense {
  const category = expense.category ?? getAllExpenseCategories(store.getState())[String(expense.expense_category_id)];
  return category ? { ...expense, category } : expense;
}

/** For an expense that was added or changed, as the back end answered it. */
export function keepSavedExpense(saved: Expense, isNew: boolean) {
  if (!isNew) {
    store.dispatch(actions.updateExpense(withCategory(saved)));
    return;
  }
  store.dispatch(actions.addExpense(withCategory(withoutShop(saved))));
  store.dispatch(actions.fetchAllExpenses());
}

export function forgetDeletedExpense(id: number) {
  store.dispatch(actions.removeExpense(id));
  // All that follow have moved up by one: the first of the next page now ends this one, and would never be fetched.
  const page = getExpensesPagination(store.getState())?.current_page;
  if (page) store.dispatch(actions.fetchAllExpenses({ type: 'more', page }));
}

export function keepSavedExpenseCategory(saved: ExpenseCategory, isNew: boolean) {
  const wasFetched = store.getState().expenses.expenseCategories !== null;
  store.dispatch(isNew ? actions.addExpenseCategory(withoutShop(saved)) : actions.updateExpenseCategory(saved));
  // Whatever is kept counts as all there is, and the others would never be fetched.
  if (!wasFetched) store.dispatch(actions.fetchAllExpenseCategories());
}

export function forgetDeletedExpenseCategory(id: number) {
  store.dispatch(actions.removeExpenseCategory(id));
}

/** A failure changes nothing and rejects. */
export async function reloadExpenseCategories() {
  const { categories } = acceptedAnswer(await fetchExpenseCategories());
  if (!Array.isArray(categories)) throw new Error('The answer holds no categories');
  store.dispatch(actions.setExpenseCategories(resolveExpenseCategoriesFromApi(categories)));
}
