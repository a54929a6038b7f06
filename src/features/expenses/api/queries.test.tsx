import type { ListState } from '@/services/usePagedQuery';
import { act, backEnd, inTurn, later, run, showHook, status, wait } from '@/testing';
import { useExpenseCategories, useExpenses, useKeptExpenses } from './queries';

const path = (page: number) => `GET expenses?limit=20&page=${page}&orderByField=created_at&orderBy=desc`;
const answer = (current_page: number, ...ids: number[]) => ({ expenses: { data: ids.map((id) => ({ id })), current_page, last_page: 2 } });
const ids = ({ current }: { current: ReturnType<typeof useExpenses> }) => current.rows.map(({ id }) => id);

test('joins its pages until it is whole; a page that failed can be had again', async () => {
  backEnd({ [path(1)]: answer(1, 1), [path(2)]: inTurn(status(403), answer(2, 2)) });
  const list = await showHook(useExpenses);
  for (const [failed, rows] of [
    ['more', [1]],
    [undefined, [1, 2]],
  ]) {
    act(() => list.current.loadMore?.());
    expect(list.current.isLoadingMore).toBe(true);
    await wait();
    expect([list.current.failed, ids(list)]).toEqual([failed, rows]);
  }
  expect(list.current.loadMore).toBeUndefined();
});

test('opened at its end, it gets the fresh first page before the next one', async () => {
  const fresh = later();
  backEnd({ [path(1)]: inTurn(answer(1, 1), fresh), [path(2)]: answer(2, 4) });
  await showHook(useExpenses);
  const list = await showHook(useExpenses);
  await run(() => list.current.loadMore?.());
  await run(() => fresh.give(answer(1, 3)));
  expect(ids(list)).toEqual([3, 4]);
});

test.each([
  ['expenses', useExpenses],
  ['the kept expenses', useKeptExpenses],
  ['categories', useExpenseCategories],
])('%s that the answer lacks could not be loaded', async (_, useIt) => {
  backEnd({ [path(1)]: { success: true }, 'GET categories': { success: true } });
  expect((await showHook<ListState<object>>(useIt)).current).toMatchObject({ isLoading: false, failed: 'load' });
});
