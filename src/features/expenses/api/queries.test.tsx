import { act, renderHook } from '@testing-library/react-native';
import { AroundApp } from '@/components/around.fixture';
import { saveIdToken } from '@/features/auth/public';
import { backEnd, later, settled } from '@/state/backEnd.fixture';
import { logout } from '@/state/global/actions';
import { store } from '@/state/store';
import { useExpenses } from './queries';

const open = async () => {
  const { result } = renderHook(useExpenses, { wrapper: AroundApp });
  await act(settled);
  return result;
};

beforeEach(() => {
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
});
afterEach(() => { jest.restoreAllMocks(); });

const path = (page: number) => `expenses?limit=20&page=${page}&orderByField=created_at&orderBy=desc`;
const answer = (current_page: number, ...ids: number[]) => ({ expenses: { data: ids.map((id) => ({ id })), current_page, last_page: 2 } });
const ids = ({ current }: { current: ReturnType<typeof useExpenses> }) => current.rows.map(({ id }) => id);

test('joins its pages until it is whole; a page that failed can be had again', async () => {
  backEnd({ [path(1)]: [answer(1, 1)], [path(2)]: [{ status: 403 }, answer(2, 2)] });
  const list = await open();
  for (const [failed, rows] of [['more', [1]], [undefined, [1, 2]]]) {
    act(() => list.current.loadMore?.());
    expect(list.current.isLoadingMore).toBe(true);
    await act(settled);
    expect([list.current.failed, ids(list)]).toEqual([failed, rows]);
  }
  expect(list.current.loadMore).toBeUndefined();
});

test('opened at its end, it gets the fresh first page before the next one', async () => {
  const fresh = later();
  backEnd({ [path(1)]: [answer(1, 1), fresh.answer], [path(2)]: [answer(2, 4)] });
  await open();
  const list = await open();
  act(() => list.current.loadMore?.());
  fresh.give(answer(1, 3));
  await act(settled);
  expect(ids(list)).toEqual([3, 4]);
});

test('says that it could not be loaded while there is nothing to show', async () => {
  backEnd({ [path(1)]: ['<html>'] });
  expect((await open()).current).toMatchObject({ isLoading: false, failed: 'load' });
});
