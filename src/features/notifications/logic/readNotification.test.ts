/*
 * Checks how the kind and the order are read from raw notifications, and that rows without an id
 * still get ids that differ.
 */
import { readNotification } from './readNotification';
import { resolveNotifications } from './resolveNotifications';

test.each([
  ['Order\\NewOrder', 'order'],
  ['Product\\LowStock', 'product'],
  ['Domain\\DomainLive', 'domain'],
  ['Domain', 'other'],
  ['Settlement\\SettlementNotification', 'settlement'],
  ['Settlement\\Other', 'other'],
  ['Transaction\\TransferReceivedNotification', 'transfer'],
  ['InventoryTransferCompletedNotification', 'inventory'],
  ['', 'other'],
])('%s is of the kind "%s"', (type, kind) => {
  expect(readNotification({ type: `App\\Notifications\\${type}` }).kind).toBe(kind);
});

test.each([
  [{ action_url: 'https://dash.example/orders/812' }, 812],
  [{}, undefined],
  [null, undefined],
])('the order in %j is %p', (data, id) => {
  expect(readNotification({ data }).orderId).toBe(id);
});

test('notifications without an id are rows of their own', () => {
  const ids = resolveNotifications([{}, {}] as never).map(({ id }) => id);
  // Both lack a date and so share the day of now: its heading, "notification 0" and "notification
  // 1" make three ids.
  expect(new Set(ids).size).toBe(3);
});
