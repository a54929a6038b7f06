import { Freshchat, FreshchatConfig, FreshchatNotificationConfig, FreshchatUser } from 'react-native-freshchat-sdk';
import { env } from '@/platform/env';
import type { PushNotificationPayload } from './push';

export interface ChatUser {
  id: string;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  storeUrl: string;
}

export interface SupportChat {
  isAvailable: () => boolean;
  /** How its pushes show. Before everything else: one may come while the app isn't even on screen. */
  configureNotifications: () => void;
  /** What the service reports later on goes to `onError`: the user sees nothing of it. */
  start: (onError: (error: unknown) => void) => void;
  /** The user that the service knows at present. */
  getUserId: () => Promise<string | null>;
  setUser: (user: ChatUser) => void;
  resetUser: () => void;
  showFaqs: () => void;
  showConversations: () => void;
  /** In the merchant's name. */
  sendMessage: (text: string) => void;
  /** Where it sends its pushes to. */
  setPushToken: (token: string) => void;
  isOwnPush: (message: PushNotificationPayload) => Promise<boolean>;
  handlePush: (message: PushNotificationPayload) => void;
}

let isStarted = false;
const isOn = env.FRESHCHAT_APP_ID !== '' && env.FRESHCHAT_APP_KEY !== '';
let onError: (error: unknown) => void = () => {};
const getUser = () =>
  new Promise<{ externalId?: string; restoreId?: string }>((resolve) => {
    Freshchat.getUser(resolve);
  });

function configureNotifications() {
  if (!isOn) return;
  const notifications = new FreshchatNotificationConfig();
  notifications.priority = FreshchatNotificationConfig.NotificationPriority.PRIORITY_HIGH;
  notifications.notificationSoundEnabled = true;
  notifications.largeIcon = 'notification_icon';
  notifications.smallIcon = 'notification_icon';
  Freshchat.setNotificationConfig(notifications);
}

function initFreshchat() {
  const config = new FreshchatConfig(env.FRESHCHAT_APP_ID, env.FRESHCHAT_APP_KEY);
  config.domain = env.FRESHCHAT_DOMAIN;
  config.themeName = 'CustomTheme.plist';
  config.stringsBundle = 'CustomLocalizable';
  config.cameraCaptureEnabled = false;
  Freshchat.init(config);
}

/** With this id the user finds the conversation again on another phone. */
function onRestoreIDGenerated() {
  getUser().then(({ externalId, restoreId }) => {
    if (externalId && restoreId) Freshchat.identifyUser(externalId, restoreId, onError);
  }, onError);
}

export const supportChat: SupportChat = {
  isAvailable: () => isOn,
  configureNotifications,
  start(report) {
    // Once per process: after the page for a newer version the app starts again, and would hear of everything twice.
    if (!isOn || isStarted) return;
    isStarted = true;
    onError = report;
    initFreshchat();
    Freshchat.addEventListener(Freshchat.EVENT_USER_RESTORE_ID_GENERATED, onRestoreIDGenerated);
  },
  getUserId: async () => (isOn ? ((await getUser()).externalId ?? null) : null),
  setUser({ id, firstName, lastName, email, phone, storeUrl }) {
    if (!isOn) return;
    const user = Object.assign(new FreshchatUser(), { firstName, lastName, email, phone });
    Freshchat.setUser(user, onError);
    Freshchat.setUserProperties({ store_url: storeUrl }, onError);
    Freshchat.identifyUser(id, null, onError);
  },
  resetUser() {
    if (isOn) Freshchat.resetUser();
  },
  showFaqs() {
    if (isOn) Freshchat.showFAQs();
  },
  showConversations() {
    if (isOn) Freshchat.showConversations();
  },
  sendMessage(message) {
    if (isOn) Freshchat.sendMessage({ tag: '', message });
  },
  setPushToken(token) {
    if (isOn) Freshchat.setPushRegistrationToken(token);
  },
  // It knows its own by the fields that it has put into them, not by the notification around those.
  isOwnPush: ({ data }) =>
    isOn
      ? new Promise((resolve) => {
          Freshchat.isFreshchatNotification(data, resolve);
        })
      : Promise.resolve(false),
  handlePush({ data }) {
    if (isOn) Freshchat.handlePushNotification(data);
  },
};
