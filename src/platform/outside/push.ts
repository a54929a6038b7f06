import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  AndroidImportance,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  requestPermissionsAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  unregisterForNotificationsAsync,
  type Notification,
} from 'expo-notifications';
import { storage } from '@/platform/storage';
import { noteFollowed, wasFollowed } from '@/platform/followed';

/** A push as the app reads it. All values of `data` are texts, except the picture's record. */
export interface PushNotificationPayload {
  notification: { title?: string | null; body?: string | null; image?: string | null };
  data: PushData;
}
export interface PushData {
  order_id?: string;
  is_first_order?: string;
  product_id?: string;
  link?: string;
  link_type?: string;
  open_support?: string;
  route?: string;
  subRoute?: string;
  screen?: string;
  CIO?: { push?: { image?: string } };
}

export interface PushService {
  requestUserPermission: () => Promise<void>;
  /** Fails without a connection as long as an earlier user's token was not given up. */
  getToken: () => Promise<string | null>;
  /** Ends the pushes that were meant for the present user, and takes back those on the screen. The next token is a new one. */
  forget: () => void;
  /** Of a notification that was tapped while the app ran in the background. */
  onOpened: (listener: (message: PushNotificationPayload) => void) => () => void;
  /** The notification whose tap started the app, once. */
  takeInitial: () => PushNotificationPayload | null;
  onForeground: (listener: (message: PushNotificationPayload) => void) => () => void;
  notifyLater: (title: string, body: string, seconds: number) => void;
}

/** Of pushes that name none: `app.config.ts` tells the system. */
const CHANNEL = 'news';

/** The message as it was sent; none for a notification that the phone itself has made. */
const sentMessageOf = ({ request: { trigger } }: Notification) => (trigger && 'remoteMessage' in trigger ? trigger.remoteMessage : undefined);

/**
 * Of a notification that the system itself has shown, it hands over the data alone. Campaigns repeat their texts and picture there;
 * others have none then.
 */
const messageOf = (notification: Notification): PushNotificationPayload => {
  const { title, body, data } = notification.request.content;
  const sent = (data ?? {}) as PushData & PushNotificationPayload['notification'];
  const image = sentMessageOf(notification)?.notification?.imageUrl ?? sent.image;
  return { notification: { title: title ?? sent.title, body: body ?? sent.body, image }, data: sent };
};

/** The system may tell of the same tap twice: as the one that started the app and as one of a running app, or again at a later start. */
function takeOnce(notification: Notification): PushNotificationPayload | null {
  // Messages may share an identifier, by which the newer replaces the older on the screen.
  const opened = `${notification.request.identifier} ${notification.date}`;
  if (wasFollowed('followed-push', opened)) return null;
  noteFollowed('followed-push', opened);
  return messageOf(notification);
}

/** Whether the token of a user who has gone is still to be given up: without a connection it can't be, and the app may be closed before. */
const TO_FORGET = 'forget-push-token';
async function giveUpToken() {
  if (!storage.get(TO_FORGET)) return;
  await unregisterForNotificationsAsync();
  storage.set(TO_FORGET, '');
}
/** A token asked for while the old one is being given up would be the old one, and go with it. */
let forgetting: Promise<unknown> = Promise.resolve();

export const push: PushService = {
  async requestUserPermission() {
    // Under this name the user finds the app's notifications in the phone's settings. Without a channel Android doesn't even ask.
    await setNotificationChannelAsync(CHANNEL, { name: 'Orders and news', importance: AndroidImportance.HIGH });
    await requestPermissionsAsync();
  },
  async getToken() {
    await forgetting;
    await giveUpToken();
    return String((await getDevicePushTokenAsync()).data) || null;
  },
  forget() {
    storage.set(TO_FORGET, 'yes');
    forgetting = Promise.allSettled([giveUpToken(), dismissAllNotificationsAsync()]);
  },
  onOpened(listener) {
    const subscription = addNotificationResponseReceivedListener(({ notification }) => {
      const message = takeOnce(notification);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },
  takeInitial() {
    const response = getLastNotificationResponse();
    clearLastNotificationResponse();
    return response ? takeOnce(response.notification) : null;
  },
  onForeground(listener) {
    const subscription = addNotificationReceivedListener((notification) => listener(messageOf(notification)));
    return () => subscription.remove();
  },
  notifyLater(title, body, seconds) {
    // The user may be back in the app by then, where notifications don't show unless they are let through. Pushes stay out.
    setNotificationHandler({
      handleNotification: async (notification) => {
        const isOwn = sentMessageOf(notification) === undefined;
        return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: false, shouldSetBadge: false };
      },
    });
    scheduleNotificationAsync({ content: { title, body }, trigger: { type: SchedulableTriggerInputTypes.TIME_INTERVAL, seconds, channelId: CHANNEL } }).catch(
      () => {},
    );
  },
};
