import { INIT_STATE } from '@/state/actionTypes';
import { ask, latest, read, send } from '@/state/effects';
import { withChangesSince } from '@/state/recordMap';
import { acceptedAnswer } from '@/utils/answer';
import { fetchExpenseCategories, fetchExpenses } from '../api/requests';
import {
  FETCH_ALL_EXPENSE_CATEGORIES,
  FETCH_ALL_EXPENSES,
  fetchAllExpenseCategories,
  fetchAllExpenses,
  REMOVE_EXPENSE,
  setExpenseCategories,
  setExpenses,
  setExpensesPagination,
} from './actions';
import { getAllExpenses, getExpenses, getExpensesPagination, resolveExpensesFromApi } from './selectors';

/** What was fetched once is kept up to date by the screens that change it. */
function* prefetch() {
  const { expenseCategories, expenses } = yield* read(getExpenses);
  if (expenseCategories === null) yield* send(fetchAllExpenseCategories());
  if (expenses === null) yield* send(fetchAllExpenses());
}

function* loadExpenseCategories() {
  try {
    yield* send(setExpenseCategories(yield* ask(fetchExpenseCategories)));
  } catch {
    // What is kept stays.
  }
}

function* loadExpenses({ payload: { type, page }, callback }: ReturnType<typeof fetchAllExpenses>): Generator<unknown, void, unknown> {
  try {
    const before = yield* read(getAllExpenses);
    const { expenses } = acceptedAnswer(yield* ask((signal) => fetchExpenses(page, signal)));
    if (!Array.isArray(expenses?.data)) return;
    const { data, ...pagination } = expenses;
    // The list has begun anew meanwhile: this page no longer joins on.
    if (type === 'more' && (page ?? 1) > ((yield* read(getExpensesPagination))?.current_page ?? 0) + 1) return;
    const now = yield* read(getAllExpenses);
    const fetched = withChangesSince(before, now, resolveExpensesFromApi(data));
    yield* send(setExpenses(type === 'more' ? { ...now, ...fetched } : fetched));
    yield* send(setExpensesPagination(pagination));
    // One was deleted meanwhile: the page may be from before, and lack what has moved up into it.
    if (Object.keys(before).some((id) => !(id in now))) yield* loadExpenses(fetchAllExpenses({ type: 'more', page: pagination.current_page }));
  } catch {
    // What is kept stays.
  } finally {
    // Also for a fetch that a newer one has replaced: a spinner somewhere waits for it.
    callback?.();
  }
}

/** All that follow a deleted expense have moved up by one: the first of the next page now ends this one, and would never be fetched. */
function* refillPage() {
  const page = (yield* read(getExpensesPagination))?.current_page;
  // Beside whatever the list is fetching by itself.
  if (page) yield* loadExpenses(fetchAllExpenses({ type: 'more', page }));
}

/** Registers what this area does in the background. */
export function* expensesSaga() {
  yield latest(INIT_STATE, prefetch);
  yield latest(FETCH_ALL_EXPENSE_CATEGORIES, loadExpenseCategories);
  yield latest(FETCH_ALL_EXPENSES, loadExpenses);
  yield latest(REMOVE_EXPENSE, refillPage);
}
