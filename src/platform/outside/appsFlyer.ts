import appsFlyer from 'react-native-appsflyer';
import { env } from '@/platform/env';

/** What the service found out about a link that opened the app. */
export interface DeepLinkData {
  deepLinkStatus: string;
  data: { deep_link_value?: string; deep_link_sub1?: string; screen?: string; [parameter: string]: string | undefined };
}

export interface Attribution {
  start: () => void;
  logEvent: (event: string, properties?: object) => Promise<void>;
  setCustomerUserId: (id: string) => void;
  /** Lets the service notice when the app is removed. */
  setPushToken: (token: string) => void;
  onDeepLink: (listener: (link: DeepLinkData) => void) => () => void;
}

/** Without a developer key the service's code is never even loaded. */
const isOn = env.APPSFLYER_DEV_KEY !== '';

export const attribution: Attribution = {
  start() {
    if (!isOn) return;
    appsFlyer
      .initSdk({
        devKey: env.APPSFLYER_DEV_KEY,
        isDebug: env.CURRENT_ENV !== 'PRODUCTION',
        onInstallConversionDataListener: true,
        onDeepLinkListener: true,
      })
      .catch(() => {});
  },
  async logEvent(event, properties = {}) {
    if (isOn) await appsFlyer.logEvent(event, properties);
  },
  setCustomerUserId(id) {
    if (isOn) appsFlyer.setCustomerUserId(id);
  },
  setPushToken(token) {
    if (isOn) appsFlyer.updateServerUninstallToken(token);
  },
  onDeepLink: (listener) => (isOn ? appsFlyer.onDeepLink((link) => listener(link as DeepLinkData)) : () => {}),
};
