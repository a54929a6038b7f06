import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { env } from '@/platform/env';
import { customerMessaging } from '@/platform/outside/customerIo';
import { mixpanelInstance } from '@/platform/outside/mixpanel';
import { logUXcam, trackEvent } from '@/services/analytics';
import type { PendingRegistration } from '../types';

const appVersion = `v${env.APP_VERSION}`;
const channelOf = ({ hear_about_zavlo, others }: PendingRegistration) => (hear_about_zavlo === 'others' ? others : hear_about_zavlo);

/** A service that fails must not keep anybody from registering. */
function quietly(report: () => void) {
  try {
    report();
  } catch {
    // Nothing in the app depends on it.
  }
}

/** Tells product analytics and the session recording who is registering. */
export function sendUserDetailsToThirdPartyAnalytics(details: PendingRegistration) {
  const { email = '', first_name, surname, phone } = details;
  quietly(() =>
    mixpanelInstance.setPeople({
      $email: email,
      $first_name: first_name,
      $last_name: surname,
      $phone: phone,
      $referral: channelOf(details),
      $zavlo_app_version: appVersion,
    }),
  );
  quietly(() => logUXcam('userIdentity', { user: email }));
  void trackEvent(AnalyticsConstants.ZAVLO_CREATE_ACCOUNT, undefined, 'mixpanel');
}

/** Introduces the new merchant to customer messaging. The details may hold a password: each attribute is named. */
export function sendUserDetailstoCustomerIO(details: PendingRegistration) {
  const { email = '', first_name, surname, phone, checkMarketingComms } = details;
  quietly(() =>
    customerMessaging.identify(email, {
      first_name,
      last_name: surname,
      phone,
      referral: channelOf(details),
      cio_subscription_preferences: JSON.stringify({ topics: { topic_3: checkMarketingComms } }),
      zavlo_app_version: appVersion,
    }),
  );
}
