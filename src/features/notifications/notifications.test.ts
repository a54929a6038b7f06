/*
 * Runs the notification actions against the real store and a made-up back end, and looks at the
 * outcome through the selectors and the callback. The store is shared by the tests, so each one
 * starts from a logout and a new token. The tables at the end need no store: they call the reader
 * alone.
 */
import { saveIdToken } from '@/features/auth/public';
import { backEnd, settled } from '@/state/backEnd.fixture';
import { initState, logout } from '@/state/global/actions';
import { store } from '@/state/store';
import { readNotification } from './logic/readNotification';
import { getNotifications } from './state/actions';
import { getAllNotifications, getUnreadCount } from './state/selectors';

// The logout comes first, since the token saved after it is the one that the test's requests are
// to use.
beforeEach(() => {
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
});
afterEach(() => { jest.restoreAllMocks(); });

test('the home screen’s prefetch brings them; an answer without a list stands for none, a failed one changes nothing', async () => {
  const unread = { id: 1, read_at: '' };
  // Taken in order: the list for the prefetch, the 403 for the first round of the loop and the
  // empty object for the second.
  backEnd({ 'notifications?limit=300': [{ notifications: [unread, { id: 2, read_at: '2024-03-05 14:20:00' }] }, new Response('{}', { status: 403 }), {}] });
  const heard: unknown[] = [];
  const shown = () => [getAllNotifications(store.getState()).length, getUnreadCount(store.getState())];
  store.dispatch(initState());
  await settled();
  // After the 403 the two from the prefetch still stand, one of them unread; the empty object then
  // leaves none.
  for (const expected of [[2, 1], [0, 0]]) {
    store.dispatch(getNotifications((status) => heard.push(status)));
    await settled();
    expect(shown()).toEqual(expected);
  }
  expect(heard).toEqual(['error', 'success']);
});

test('nobody is told of notifications when the session had expired', async () => {
  store.dispatch(saveIdToken('TOKEN', new Date('2020-01-01')));
  const heard = jest.fn();
  store.dispatch(getNotifications(heard));
  await settled();
  // This holds both when the callback isn't called and when it hears of another outcome.
  expect(heard.mock.calls.flat()).not.toContain('success');
});

test.each([
  ['Order\\NewOrder', 'order'], ['Product\\LowStock', 'product'], ['Domain\\DomainLive', 'domain'], ['Domain', 'other'], ['Settlement\\SettlementNotification', 'settlement'],
  ['Settlement\\Other', 'other'], ['Transaction\\TransferReceivedNotification', 'transfer'], ['InventoryTransferCompletedNotification', 'inventory'], ['', 'other'],
])('%s is of the kind "%s"', (type, kind) => { expect(readNotification({ type: `App\\Notifications\\${type}` }).kind).toBe(kind); });

test.each([[{ action_url: 'https://dash.example/orders/812' }, 812], [{}, undefined], [null, undefined]])('the order in %j is %p', (data, id) => {
  expect(readNotification({ data }).orderId).toBe(id);
});
