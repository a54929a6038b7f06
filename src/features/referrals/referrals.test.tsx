import { act, renderHook } from '@testing-library/react-native';
import { AroundApp } from '@/components/around.fixture';
import { queryCache } from '@/services/queryCache';
import { backEnd, settled } from '@/state/backEnd.fixture';
import { store } from '@/state/store';
import { useReferralAnalytics, useReferrals } from './api/queries';
import { activateRefferalProgramme } from './state/actions';

beforeEach(() => queryCache.clear());

test('all time asks for no dates, and the first page for none', async () => {
  const list = 'v2/referrals?limit=10&orderByField=created_at&orderBy=desc';
  const page = (current_page: number, next_page_url: string | null) =>
    ({ referrals: { current_page, next_page_url, data: Array.from({ length: 10 }, (_, index) => ({ id: current_page * 100 + index })) } });
  const requests = backEnd({
    [list]: [page(1, 'next')], [list.replace('&order', '&page=2&order')]: [page(2, null)], 'v2/referrals/analytics?': [{ pending_payment: '5000' }],
  });
  const { result } = renderHook(() => ({ list: useReferrals({}), figures: useReferralAnalytics({ store_id: 7 }) }), { wrapper: AroundApp });
  await act(settled);
  expect(result.current.figures.data).toEqual({ pending_payment: '5000' });
  act(() => result.current.list.loadMore!());
  await act(settled);
  expect([result.current.list.rows.length, result.current.list.loadMore, requests.length]).toEqual([20, undefined, 3]);
});

test.each([['success', { success: true }], ['error', new Response('{"message":"Not now"}', { status: 422 })]])('who joins hears of an %s', async (status, answer) => {
  backEnd({ 'v2/referrals/activate': [answer] });
  const heard = jest.fn();
  store.dispatch(activateRefferalProgramme({}, heard));
  await settled();
  expect(heard).toHaveBeenCalledWith(status, expect.anything());
});
