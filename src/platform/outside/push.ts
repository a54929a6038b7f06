import {
  addNotificationReceivedListener, addNotificationResponseReceivedListener, clearLastNotificationResponse, getDevicePushTokenAsync,
  getLastNotificationResponse, requestPermissionsAsync, SchedulableTriggerInputTypes, scheduleNotificationAsync, type Notification,
} from 'expo-notifications';

/** A push as the app reads it. All values of `data` are texts, but for the picture's record. */
export interface PushMessage {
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
  requestPermission: () => Promise<void>;
  getToken: () => Promise<string | null>;
  /** Of a notification that was tapped while the app ran in the background. */
  onOpened: (listener: (message: PushMessage) => void) => () => void;
  /** The notification whose tap started the app, once. */
  takeInitial: () => PushMessage | null;
  onForeground: (listener: (message: PushMessage) => void) => () => void;
  notifyLater: (title: string, body: string, seconds: number) => void;
}

const messageOf = ({ request: { content } }: Notification): PushMessage => ({
  notification: { title: content.title, body: content.body, image: (content.data?.image as string | undefined) ?? null },
  data: (content.data ?? {}) as PushData,
});

/** The system may tell of the same tap twice: as the one that started the app and as one of a running app. */
let lastOpened: string | undefined;
function takeOnce(notification: Notification): PushMessage | null {
  if (notification.request.identifier === lastOpened) return null;
  lastOpened = notification.request.identifier;
  return messageOf(notification);
}

export const push: PushService = {
  async requestPermission() { await requestPermissionsAsync(); },
  getToken: async () => String((await getDevicePushTokenAsync()).data) || null,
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
    scheduleNotificationAsync({ content: { title, body }, trigger: { type: SchedulableTriggerInputTypes.TIME_INTERVAL, seconds } }).catch(() => {});
  },
};
