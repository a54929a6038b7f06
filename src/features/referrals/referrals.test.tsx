/*
 * Checks the requests of this area without opening a screen: what the two query hooks ask for, and
 * how the answers to a join reach the callback of its action.
 */
import { asked, backEnd, dispatch, run, showHook, status, wait } from '@/testing';
import { useReferralAnalytics, useReferrals } from './api/queries';
import { activateRefferalProgramme } from './state/actions';

test('all time asks for no dates, and the first page for none', async () => {
  const list = 'GET v2/referrals?limit=10&orderByField=created_at&orderBy=desc';
  // Ids run from 100 to 109 on the first page and from 200 to 209 on the second, so no row appears
  // twice.
  const page = (current_page: number, next_page_url: string | null) => ({
    referrals: { current_page, next_page_url, data: Array.from({ length: 10 }, (_, index) => ({ id: current_page * 100 + index })) },
  });
  // replace changes the first match only, which puts page=2 between the limit and orderByField.
  backEnd({
    [list]: page(1, 'next'),
    [list.replace('&order', '&page=2&order')]: page(2, null),
    'GET v2/referrals/analytics?': { pending_payment: '5000' },
  });
  const shown = await showHook(() => ({ list: useReferrals({}), figures: useReferralAnalytics({ store_id: 7 }) }));
  expect(shown.current.figures.data).toEqual({ pending_payment: '5000' });
  await run(() => shown.current.list.loadMore!());
  // Two full pages make 20 rows, the null address ends the list, and the two pages plus the
  // figures make three requests.
  expect([shown.current.list.rows.length, shown.current.list.loadMore, asked().length]).toEqual([20, undefined, 3]);
});

// The last two answers are ordinary bodies that refuse by what they say, so success can't be
// judged by the arrival of an answer alone.
test.each([
  ['success', { success: true }],
  ['error', status(422)],
  ['error', { status: false, message: 'Your store is too new.' }],
  ['error', { status: 422 }],
])('a merchant who joins hears of: %s', async (outcome, answer) => {
  backEnd({ 'POST v2/referrals/activate': answer });
  const heard = jest.fn();
  dispatch(activateRefferalProgramme({}, heard));
  await wait();
  expect(heard).toHaveBeenCalledWith(outcome, expect.anything());
});
