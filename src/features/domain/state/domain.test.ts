/*
 * Runs the domain actions through the real store against a faked back end. It checks how pages of
 * domains are merged and what a callback hears.
 */
import { saveIdToken } from '@/features/auth/public';
import { backEnd, settled } from '@/state/backEnd.fixture';
import { logout } from '@/state/global/actions';
import { setStoreInfo } from '@/state/settings/actions';
import { store } from '@/state/store';
import { UI_STATE_FETCHING_DOMAINS_DONE } from '../constants';
import { fetchDomainInfo, fetchDomains } from './actions';

const page = (number: number) => `domain-integration/7/domains?page=${number}&limit=15`;
const ids = () => store.getState().domain.domains.map(({ id }) => id);

// The store is shared by the tests, so each begins logged out and then gets a token.
beforeEach(() => {
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
});
afterEach(() => { jest.restoreAllMocks(); });

test('later pages are added, a domain once; the first replaces all; what holds no list changes nothing', async () => {
  // Each address has a queue of answers, used up in order.
  backEnd({
    [page(1)]: [{ data: [{ id: 1 }, { id: 2 }] }, {}, { status: 403, data: null }, { data: [] }],
    [page(2)]: [{ data: [{ id: 2 }, { id: 3 }] }],
  });
  const heard = jest.fn();
  const load = async (number?: number) => {
    store.dispatch(fetchDomains(number, heard));
    await settled();
    return ids();
  };
  // No shop is known yet, so this load ends in an error.
  expect(await load()).toEqual([]);
  store.dispatch(setStoreInfo({ id: 7 }));
  // Page 1 gives [1, 2] and page 2 adds only 3. The empty object and the 403 leave the list alone,
  // while a real empty list clears it.
  expect([await load(), await load(2), await load(), await load(), await load()]).toEqual([[1, 2], [1, 2, 3], [1, 2, 3], [1, 2, 3], []]);
  expect(heard.mock.calls.map(([status]) => status as string)).toEqual(['error', 'success', 'success', 'error', 'error', 'success']);
  expect(store.getState().domain.uiState).toBe(UI_STATE_FETCHING_DOMAINS_DONE);
});

// An answer without `meta` counts as an error, even though the request itself went through.
test.each<[string, unknown, unknown[]]>([
  ['the domain', { meta: { id: 31 } }, ['success', { id: 31 }]], ['that there is none', {}, ['error', {}]], ['a refusal', new Response('{}', { status: 404 }), ['error', expect.anything()]],
])('whoever looks a domain up hears of %s', async (_, answer, outcome) => {
  backEnd({ 'domain-integration/31/info': [answer] });
  const heard = jest.fn();
  store.dispatch(fetchDomainInfo(31, heard));
  await settled();
  expect(heard.mock.calls).toEqual([outcome]);
});
