import { backEnd, dispatch, inTurn, status, store, wait } from '@/testing';
import { getNotifications } from './state/actions';
import { getAllNotifications, getUnreadCount } from './state/selectors';

test('an answer without a list stands for none, a failed one changes nothing', async () => {
  const read = { id: 2, read_at: '2024-03-05 14:20:00' };
  backEnd({ 'GET notifications': inTurn({ notifications: [{ id: 1, read_at: '' }, read] }, status(403), status(204), {}) });
  const heard: string[] = [];
  for (const expected of [[2, 1], [2, 1], [0, 0], [0, 0]]) {
    dispatch(getNotifications((outcome) => heard.push(outcome)));
    await wait();
    expect([getAllNotifications(store.getState()).length, getUnreadCount(store.getState())]).toEqual(expected);
  }
  expect(heard).toEqual(['success', 'error', 'success', 'success']);
});
