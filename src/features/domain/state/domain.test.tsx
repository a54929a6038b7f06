/*
 * Checks the domain actions with the shared test tools: how pages are merged, what the callbacks
 * hear, and that payments are fetched without being stored. Each test dispatches an action, waits,
 * then reads the store or the recorded calls.
 */
import { setStoreInfo } from '@/state/settings/actions';
import { asked, backEnd, dispatch, inTurn, status, store, wait } from '@/testing';
import { UI_STATE_FETCHING_DOMAINS_DONE } from '../constants';
import { fetchDomainInfo, fetchDomainPaymentHistory, fetchDomains, setDomainPaymentHistory } from './actions';

const page = (number: number) => `GET domain-integration/7/domains?page=${number}&limit=15`;
const ids = () => store.getState().domain.domains.map(({ id }) => id);

test('later pages are added, a domain once; the first replaces all; what holds no list changes nothing', async () => {
  backEnd({
    [page(1)]: inTurn({ data: [{ id: 1 }, null, { id: 2 }] }, {}, { status: 403, data: [] }, { data: [] }),
    [page(2)]: { data: [{ id: 2 }, { id: 3 }] },
  });
  const heard = jest.fn();
  const load = async (number?: number) => {
    dispatch(fetchDomains(number, heard));
    await wait();
    return ids();
  };
  // Before the shop's id is set the load fails, which is the first 'error' heard below.
  expect(await load()).toEqual([]);
  dispatch(setStoreInfo({ id: 7 }));
  // The null among the records of page 1 is skipped.
  expect([await load(), await load(2)]).toEqual([
    [1, 2],
    [1, 2, 3],
  ]);
  // Another list, though of the same domains, would ask for its next page by itself.
  const before = store.getState().domain.domains;
  await load(2);
  // The same array, not an equal one: page 2 brings only 2 and 3, which are there already.
  expect(store.getState().domain.domains).toBe(before);
  // The 403 carries an empty list and still clears nothing; only the accepted empty list does.
  expect([await load(), await load(), await load()]).toEqual([[1, 2, 3], [1, 2, 3], []]);
  expect(heard.mock.calls.map(([outcome]) => outcome as string)).toEqual(['error', 'success', 'success', 'success', 'error', 'error', 'success']);
  expect(store.getState().domain.uiState).toBe(UI_STATE_FETCHING_DOMAINS_DONE);
});

// The third case has a domain in `meta`, but the 403 inside the answer outweighs it.
test.each<[string, unknown, unknown[]]>([
  ['the domain', { meta: { id: 31 } }, ['success', { id: 31 }]],
  ['that there is none', {}, ['error', {}]],
  ['a refusal in its answer', { status: 403, meta: { id: 31 } }, ['error', expect.anything()]],
  ['a refusal', status(404), ['error', expect.anything()]],
])('whoever looks a domain up hears of %s', async (_, answer, outcome) => {
  backEnd({ 'GET domain-integration/31/info': answer });
  const heard = jest.fn();
  dispatch(fetchDomainInfo(31, heard));
  await wait();
  expect(heard.mock.calls).toEqual([outcome]);
});

test('the payments for all domains are read a page at a time, and kept only by who hands them over', async () => {
  backEnd({ 'GET domain-integration/7/payment_list?page=2': inTurn(status(404), { data: [{ domain_name: 'ada.ng' }] }) });
  const load = async () => {
    dispatch(fetchDomainPaymentHistory(2));
    await wait();
  };
  await load();
  // Without a shop id no request goes out, so the queued 404 is still there for the next load.
  expect(asked()).toEqual([]);
  dispatch(setStoreInfo({ id: 7 }), setDomainPaymentHistory([{ domain_name: 'obi.ng' }]));
  await load();
  await load();
  // Both later loads were sent, yet the ada.ng they fetched did not replace the obi.ng that was
  // set by hand.
  expect([asked().length, store.getState().domain.paymentHistory]).toEqual([2, [{ domain_name: 'obi.ng' }]]);
});
