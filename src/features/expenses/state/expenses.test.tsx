/*
 * Drives the expenses state through the store against a back end whose answers are laid down per
 * request. A test dispatches, waits for the background work to settle, and then looks at what is
 * kept or at what was asked. Answers given by hand or in turn bring about the overlaps between
 * fetches and deletions that the saga has to survive.
 */
import { initState } from '@/state/global/actions';
import { asked, backEnd, inTurn, later, noConnection, status, store, wait } from '@/testing';
import { keepExpense, refreshExpenseCategories } from '../api/kept';
import { fetchAllExpenses, removeExpense, setExpenseCategories, setExpenses } from './actions';
import { getFormattedExpenses } from './selectors';

/**
 * Without a number the parameter is missing altogether. `fetchAllExpenses()` therefore asks for
 * `page(1)`, by its default payload, but `fetchAllExpenses({})` asks for `page()`.
 */
const page = (number?: number) => `GET expenses?limit=20${number ? `&page=${number}` : ''}&orderByField=created_at&orderBy=desc`;
/**
 * `total` is not among the declared pagination fields, yet it is kept: the saga stores everything
 * beside `data`.
 */
const answer = (current_page: number, ...ids: number[]) => ({ expenses: { data: ids.map((id) => ({ id })), current_page, last_page: 3, total: 45 } });
const ids = () => getFormattedExpenses(store.getState()).map(({ id }) => id);
const kept = () => store.getState().expenses;

// The prefetch looks for null, so the empty map of categories counts as fetched. The filter leaves
// out whatever else is asked for at the start.
test('what was fetched once, even an empty list, is not fetched again at the next start', async () => {
  backEnd({ 'GET categories': { categories: [] }, [page(1)]: answer(1, 1), '*': noConnection });
  store.dispatch(initState());
  await wait();
  store.dispatch(initState());
  await wait();
  expect(
    asked()
      .filter((path) => /^(categories|expenses)/.test(path))
      .map((path) => `GET ${path}`),
  ).toEqual(['GET categories', page(1)]);
});

// Page 1 brings 1 and 2. While page 2 is under way 1 is deleted, so its answer has to join {2} and
// give 2 and 3, without bringing 1 back.
test('a further page joins the expenses as they are by then; a refresh leaves its own page only', async () => {
  const second = later();
  backEnd({ [page()]: answer(1, 8), [page(1)]: inTurn(answer(1, 1, 2), answer(1, 2)), [page(2)]: second });
  store.dispatch(fetchAllExpenses());
  await wait();
  store.dispatch(fetchAllExpenses({ type: 'more', page: 2 }));
  // The deletion asks for page 1 once more, which is what the second answer in turn is for.
  store.dispatch(removeExpense(1));
  second.give(answer(2, 3));
  await wait();
  expect(ids()).toEqual([2, 3]);
  expect(kept().expensePagination).toEqual({ current_page: 2, last_page: 3, total: 45 });
  // Without `type: 'more'` the answer replaces the map, so of 2, 3 and 8 only 8 is left.
  store.dispatch(fetchAllExpenses({}));
  await wait();
  expect(ids()).toEqual([8]);
});

// Each row holds the end of the test's name, the answers in turn, and whether a second fetch
// follows at once.
test.each<[string, unknown[], boolean]>([
  ['has come', [answer(1, 1)], false],
  ['is refused', [status(403)], false],
  ['is refused in the body', [{ status: 403 }], false],
  ['has no list', [{}], false],
  ['never came', ['<html>'], false],
  ['gave way to a newer one', [later(), answer(1, 1)], true],
])('whoever waits for a page hears once, with nothing, that it %s', async (_, answers, isReplaced) => {
  const callback = jest.fn();
  backEnd({ [page(1)]: inTurn(...answers) });
  store.dispatch(fetchAllExpenses({ page: 1 }, callback));
  // Asks for the same page without a callback. The first fetch, whose answer never comes, is
  // cancelled and must still call its own.
  if (isReplaced) store.dispatch(fetchAllExpenses());
  await wait();
  // One call with no arguments; a second call would make it [[], []].
  expect(callback.mock.calls).toEqual([[]]);
});

test('after a deletion the expense that moved up to the last page is fetched', async () => {
  backEnd({ [page(1)]: inTurn(answer(1, 1, 2), answer(1, 2, 3)) });
  store.dispatch(fetchAllExpenses());
  await wait();
  store.dispatch(removeExpense(1));
  // The reducer has removed it at once, while the refill is still on its way.
  expect(ids()).toEqual([2]);
  await wait();
  expect(ids()).toEqual([2, 3]);
});

// Category 4 is looked up among those kept and gives Rent. `notes` is not part of the change and
// stays "Cash".
test('a changed expense is called by its new category, though the answer names none', () => {
  const [fuel, rent] = [
    { id: 3, name: 'Fuel' },
    { id: 4, name: 'Rent' },
  ];
  store.dispatch(setExpenseCategories({ 3: fuel, 4: rent }));
  store.dispatch(setExpenses({ 1: { id: 1, category: fuel, notes: 'Cash' } }));
  keepExpense({ id: 1, expense_category_id: 4 });
  expect(kept().expenses).toEqual({ 1: { id: 1, category: rent, expense_category_id: 4, notes: 'Cash' } });
});

// If Rent alone filled the map, it would no longer be null, and the prefetch would take the
// categories for fetched.
test("the first category that is kept doesn't pass for all there are", async () => {
  backEnd({
    'GET categories': {
      categories: [
        { id: 1, name: 'Fuel' },
        { id: 2, name: 'Rent' },
      ],
    },
  });
  refreshExpenseCategories({ id: 2, name: 'Rent' }, true);
  await wait();
  expect(Object.keys(kept().expenseCategories!)).toEqual(['1', '2']);
});
