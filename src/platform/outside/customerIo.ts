import { CioLogLevel, CioRegion, CustomerIO } from 'customerio-reactnative';
import { env } from '@/platform/env';

type Attributes = Record<string, unknown>;
export interface CustomerMessaging {
  start: () => void;
  identify: (email: string, attributes: Attributes) => void;
  /** At sign-out: neither events nor pushes are for the merchant any more. */
  forget: () => void;
  /** Of the user, once identified. */
  setProfileAttributes: (attributes: Attributes) => void;
  track: (event: string, properties?: object) => void;
  /** Where it sends its pushes to. */
  setPushToken: (token: string) => void;
  /** Hands a push over; tells whether it was one of the service's own. */
  isOwnPush: (message: object) => Promise<boolean>;
}

let isStarted = false;
const ignore = () => {};

/** Until it is started, the service takes no calls. */
export const customerMessaging: CustomerMessaging = {
  start() {
    // The shell mounts again after the page for a newer version.
    if (isStarted || !env.CUSTOMER_IO_SITE_ID || !env.CUSTOMER_IO_APP_KEY) return;
    isStarted = true;
    CustomerIO.initialize({
      cdpApiKey: env.CUSTOMER_IO_APP_KEY,
      migrationSiteId: env.CUSTOMER_IO_SITE_ID,
      region: CioRegion.EU,
      logLevel: CioLogLevel.Debug,
      autoTrackDeviceAttributes: true,
      inApp: { siteId: env.CUSTOMER_IO_SITE_ID },
    }).catch(ignore);
  },
  identify(email, traits) {
    if (isStarted) CustomerIO.identify({ userId: email, traits }).catch(ignore);
  },
  forget() {
    if (isStarted) CustomerIO.clearIdentify().catch(ignore);
  },
  setProfileAttributes(attributes) {
    if (isStarted) CustomerIO.setProfileAttributes(attributes).catch(ignore);
  },
  track(event, properties) {
    if (isStarted) CustomerIO.track(event, properties).catch(ignore);
  },
  setPushToken(token) {
    if (isStarted) CustomerIO.registerDeviceToken(token).catch(ignore);
  },
  async isOwnPush(message) {
    return isStarted && CustomerIO.pushMessaging.onMessageReceived(message, false);
  },
};
