/*
 * Follows the fetched notifications through the running app: what they leave in the store, and
 * what else they set going. Answers are handed out in turn, so each dispatch has to be waited for
 * before the next one.
 */
import { asked, backEnd, dispatch, inTurn, open, status, store, wait } from '@/testing';
import { getNotifications } from './state/actions';
import { getAllNotifications, getUnreadCount } from './state/selectors';

test('an answer without a list stands for none, a failed one changes nothing', async () => {
  const read = { id: 2, read_at: '2024-03-05 14:20:00' };
  backEnd({ 'GET notifications': inTurn({ notifications: [{ id: 1, read_at: '' }, read] }, status(403), status(204), {}) });
  const heard: string[] = [];
  for (const expected of [
    [2, 1],
    [2, 1],
    [0, 0],
    [0, 0],
  ]) {
    dispatch(getNotifications((outcome) => heard.push(outcome)));
    await wait();
    expect([getAllNotifications(store.getState()).length, getUnreadCount(store.getState())]).toEqual(expected);
  }
  expect(heard).toEqual(['success', 'error', 'success', 'success']);
});

test('with the first word of an order that came by the website, the open list of orders loads again', async () => {
  // Round one has nothing known to compare with, round two brings the same id, and only round
  // three brings an order with an unknown one, "2".
  const [old, news] = [
    { id: '1', type: 'App\\Notifications\\Order\\NewOrder' },
    { id: '2', type: 'App\\Notifications\\Order\\NewOrder' },
  ];
  backEnd({
    'GET notifications': inTurn({ notifications: [old] }, { notifications: [old] }, { notifications: [news, old] }),
    'GET orders': { orders: { data: [], current_page: 1 } },
    '*': {},
  });
  await open('ORDERS');
  const loads: number[] = [];
  for (let times = 0; times < 3; times += 1) {
    // Counted anew in each round, so that the load made by opening the list isn't taken for a
    // reload.
    const before = asked().length;
    dispatch(getNotifications());
    await wait();
    loads.push(
      asked()
        .slice(before)
        .filter((path) => path.startsWith('orders')).length,
    );
  }
  // Whether orders were asked for is what counts, not by how many requests.
  expect(loads.map(Boolean)).toEqual([false, false, true]);
});
