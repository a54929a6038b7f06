/*
 * Checks the push service against a mocked notification system. The first test follows taps from
 * the system through `push` to the chat's check; the second follows the device token through
 * sign-outs with and without a connection. The mocks are set up per test, and the state that
 * `push` stores carries over between the steps, so their order matters.
 */
import {
  addNotificationResponseReceivedListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  unregisterForNotificationsAsync,
  type NotificationResponse,
} from 'expo-notifications';
import { push, type PushNotificationPayload } from './push';
import { supportChat } from './supportChat';

// What only phones have: the system's notifications, and a chat that knows its pushes by a field of their data.
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  unregisterForNotificationsAsync: jest.fn(),
  dismissAllNotificationsAsync: jest.fn(),
  getDevicePushTokenAsync: jest.fn(),
}));
// Answers with 1 or 0 instead of a boolean, which is why the test below maps the results through
// `Boolean`.
jest.mock('react-native-freshchat-sdk', () => ({
  Freshchat: { isFreshchatNotification: (data: { source?: string }, answer: (isOwn: number) => void) => answer(data.source === 'chat' ? 1 : 0) },
}));
jest.mock('@/platform/env', () => ({ env: { FRESHCHAT_APP_ID: 'id', FRESHCHAT_APP_KEY: 'key' } }));

/**
 * All taps share the identifier 'reply', so only the date tells them apart: `push` notes them as
 * 'reply 1' and 'reply 2'.
 */
const tapped = (date: number, data: object | null) =>
  ({
    notification: {
      date,
      request: {
        identifier: 'reply',
        content: { title: 'Reply', body: 'Hello', data },
        trigger: { type: 'push', remoteMessage: { notification: { imageUrl: 'https://chat.example/1.png' } } },
      },
    },
  }) as unknown as NotificationResponse;

test('a tapped push is followed once, with its picture, and the chat knows its own', async () => {
  const followed: PushNotificationPayload[] = [];
  push.onOpened((message) => followed.push(message));
  // The function that `push` registered with the system; calling it plays a tap in the running
  // app.
  const tell = jest.mocked(addNotificationResponseReceivedListener).mock.lastCall![0];
  jest.mocked(getLastNotificationResponse).mockReturnValue(tapped(1, { source: 'chat' }));

  const first = push.takeInitial()!;
  expect(first).toEqual({ notification: { title: 'Reply', body: 'Hello', image: 'https://chat.example/1.png' }, data: { source: 'chat' } });
  // The same tap again, already noted as 'reply 1' by `takeInitial`, so the listener hears
  // nothing.
  tell(tapped(1, { source: 'chat' }));
  expect(followed).toEqual([]);
  // A new date makes it another tap, and null data must become an empty record.
  tell(tapped(2, null));
  expect(followed).toHaveLength(1);
  expect([await supportChat.isOwnPush(first), await supportChat.isOwnPush(followed[0]!)].map(Boolean)).toEqual([true, false]);
});

test('whoever signs in after a sign-out gets a token of their own, once there is a connection to give the old one up', async () => {
  let token = 'old';
  let isConnected = false;
  jest.mocked(getDevicePushTokenAsync).mockImplementation(async () => ({ type: 'android', data: token }));
  jest.mocked(unregisterForNotificationsAsync).mockImplementation(async () => {
    // The old token stays valid for a moment, so a `getToken` that didn't wait would still read
    // 'old'.
    await new Promise(setImmediate);
    if (!isConnected) throw new Error('no connection');
    token = 'new';
  });
  push.forget();
  // The attempt begun by `forget` fails unheard, but its stored mark stays, so `getToken` tries
  // again and passes the failure on.
  await expect(push.getToken()).rejects.toThrow('no connection');
  isConnected = true;
  // The mark is still set, so this call first gives 'old' up and then reads the token.
  expect(await push.getToken()).toBe('new');
  push.forget();
  expect(await push.getToken()).toBe('new');
});
