/*
 * Checks through two real hooks how lists from the back end are kept: shipping types as a whole,
 * expenses in pages. Each test lays out the answers of a path in the order in which they are
 * given, shows the hook inside the app's store and then follows its rows, its loading flags and
 * the kind of failure it reports.
 */
import type { PropsWithChildren } from 'react';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { saveIdToken } from '@/features/auth/public';
import { useExpenses } from '@/features/expenses/api/queries';
import { useShippingTypes } from '@/features/shipping/public';
import { backEnd, later, settled } from './backEnd.fixture';
import { logout, setCurrentLocation } from './global/actions';
import { store } from './store';

const inStore = { wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider> };
/**
 * Returns the live result and not its present value: `current` must be read again after each step.
 * Waiting inside `act` lets the updates that an answer causes be rendered first.
 */
const shown = async <Result,>(useList: () => Result) => {
  const { result } = renderHook(useList, inStore);
  await act(settled);
  return result;
};

// All tests share one store, so each starts by signing out and in again. Location 1 is the one
// that the shipping path below asks for.
beforeEach(() => {
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
  store.dispatch(setCurrentLocation({ id: 1, name: 'Lagos' }));
});
afterEach(() => { jest.restoreAllMocks(); });

describe('a list that is kept whole', () => {
  const path = 'shippings?location_id=1';
  const lagos = { id: 1, name: 'Lagos' };

  test('is asked for when it was never fetched, and says whether that or a refresh failed', async () => {
    // Taken in turn: the first load is refused, the first refresh brings the list, the second
    // brings something that is no list.
    backEnd({ [path]: [{ status: 403 }, { shippingTypes: [lagos] }, '<html>'] });
    const list = await shown(useShippingTypes);
    expect(list.current).toMatchObject({ rows: [], isLoading: false, failed: 'load' });
    // With nothing to show a failure is 'load'; once there are rows it is 'refresh', and the rows
    // stay.
    for (const failed of [undefined, 'refresh']) {
      act(() => list.current.refresh());
      expect(list.current.isRefreshing).toBe(true);
      await act(settled);
      expect(list.current).toMatchObject({ rows: [lagos], isRefreshing: false, failed });
    }
  });

  test('shows nothing of a location that was left meanwhile', async () => {
    const late = later();
    backEnd({ [path]: [late.answer] });
    const list = await shown(useShippingTypes);
    // The location changes while the request for Lagos is still open; its answer must not appear
    // under Abuja.
    act(() => { store.dispatch(setCurrentLocation({ id: 2, name: 'Abuja' })); });
    late.give({ shippingTypes: [lagos] });
    await act(settled);
    expect(list.current.rows).toEqual([]);
  });
});

describe('a list that is kept in pages', () => {
  const path = (page: number) => `expenses?limit=20&page=${page}&orderByField=created_at&orderBy=desc`;
  // `last_page` is always 2, so a list is whole once its second page has come.
  const answer = (current_page: number, ...ids: number[]) => ({ expenses: { data: ids.map((id) => ({ id })), current_page, last_page: 2 } });
  const ids = ({ current }: { current: ReturnType<typeof useExpenses> }) => current.rows.map(({ id }) => id);

  test('joins its pages until it is whole; a page that failed can be had again', async () => {
    backEnd({ [path(1)]: [answer(1, 1)], [path(2)]: [{ status: 403 }, answer(2, 2)] });
    const list = await shown(useExpenses);
    // The first attempt at page 2 is refused and leaves row 1 in place; the second asks for the
    // same page and appends row 2.
    for (const [failed, rows] of [['more', [1]], [undefined, [1, 2]]]) {
      act(() => list.current.loadMore?.());
      expect(list.current.isLoadingMore).toBe(true);
      await act(settled);
      expect([list.current.failed, ids(list)]).toEqual([failed, rows]);
    }
    // No function means that there is no further page.
    expect(list.current.loadMore).toBeUndefined();
  });

  // The first showing keeps row 1. The second asks for page 1 afresh, and `loadMore` is called
  // before that answer is there. Row 3 must replace row 1, and row 4 of page 2 must follow it.
  test('opened at its end, it gets the fresh first page before the next one', async () => {
    const fresh = later();
    backEnd({ [path(1)]: [answer(1, 1), fresh.answer], [path(2)]: [answer(2, 4)] });
    await shown(useExpenses);
    const list = await shown(useExpenses);
    act(() => list.current.loadMore?.());
    fresh.give(answer(1, 3));
    await act(settled);
    expect(ids(list)).toEqual([3, 4]);
  });

  test('says that it could not be loaded while there is nothing to show', async () => {
    backEnd({ [path(1)]: ['<html>'] });
    expect((await shown(useExpenses)).current).toMatchObject({ isLoading: false, failed: 'load' });
  });
});
