// The package brings no types: these are the parts that the app calls.
declare module 'react-native-freshchat-sdk' {
  type OnError = (error: unknown) => void;
  // The constructor takes just the two keys; the other settings are assigned to the object before
  // it goes to `init`.
  export class FreshchatConfig {
    constructor(appId: string, appKey: string);
    domain: string | null;
    themeName: string | null;
    stringsBundle: string | null;
    cameraCaptureEnabled: boolean;
  }
  export class FreshchatUser {
    firstName: string | null;
    lastName: string | null;
    email: string | null;
    phone: string | null;
  }
  export class FreshchatNotificationConfig {
    notificationSoundEnabled: boolean;
    largeIcon: string | null;
    smallIcon: string | null;
    /**
     * Opaque to the app: a value from `NotificationPriority` goes in as it is.
     */
    priority: unknown;
    static NotificationPriority: { PRIORITY_HIGH: unknown };
  }
  export const Freshchat: {
    EVENT_USER_RESTORE_ID_GENERATED: string;
    init: (config: FreshchatConfig) => void;
    setNotificationConfig: (config: FreshchatNotificationConfig) => void;
    /**
     * The user comes through the callback, not as a result, and either id may be absent.
     */
    getUser: (callback: (user: { externalId?: string; restoreId?: string }) => void) => void;
    setUser: (user: FreshchatUser, onError: OnError) => void;
    setUserProperties: (properties: Record<string, string>, onError: OnError) => void;
    identifyUser: (externalId: string, restoreId: string | null, onError: OnError) => void;
    resetUser: () => void;
    showFAQs: () => void;
    showConversations: () => void;
    sendMessage: (message: { tag: string; message: string }) => void;
    setPushRegistrationToken: (token: string) => void;
    /**
     * The declared boolean may arrive as a number: the test for phones answers 1 or 0. Check
     * whether it is truthy, not whether it equals true.
     */
    isFreshchatNotification: (payload: object, callback: (isOwn: boolean) => void) => void;
    handlePushNotification: (payload: object) => void;
    /**
     * The handler gets no arguments, so after `EVENT_USER_RESTORE_ID_GENERATED` the new id has to
     * be read with `getUser`.
     */
    addEventListener: (type: string, handler: () => void) => void;
  };
}
