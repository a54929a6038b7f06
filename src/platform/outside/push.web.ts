/*
 * Turns push calls into entries in `outside.calls` and hands the app's listeners to `outside`, so
 * that `emit` can play a notification.
 */
import type { PushNotificationPayload, PushService } from './push';
import { outside } from './standIn';

/** `outside.emit('push.opened', { notification, data })` taps a notification, `push.foreground` brings one while the app is in front. */
export const push: PushService = {
  requestUserPermission: async () => {
    outside.record('push', 'requestUserPermission');
  },
  // With no answer set for `push.getToken`, `record` gives undefined, which becomes null here.
  getToken: async () => (outside.record('push', 'getToken') as string | undefined) ?? null,
  forget: () => {
    outside.record('push', 'forget');
  },
  // Hands back the function that ends the listening.
  onOpened: (listener) => outside.on('push.opened', listener),
  takeInitial: () => (outside.record('push', 'takeInitial') as PushNotificationPayload | undefined) ?? null,
  onForeground: (listener) => outside.on('push.foreground', listener),
  notifyLater: (title, body, seconds) => {
    outside.record('push', 'notifyLater', title, body, seconds);
  },
};
