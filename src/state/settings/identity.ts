import { env } from '@/platform/env';
import { attribution } from '@/platform/outside/appsFlyer';
import { customerMessaging } from '@/platform/outside/customerIo';
import { mixpanelInstance } from '@/platform/outside/mixpanel';
import { runningUpdateLabel } from '@/platform/outside/runningUpdate';
import { push } from '@/platform/outside/push';
import { crashReports } from '@/platform/outside/sentry';
import { supportChat } from '@/platform/outside/supportChat';
import { logUXcam } from '@/services/analytics';
import type { AccountInfo, StoreInfo } from './types';

/** Tells every outside service who uses the app. The first that fails ends it; the caller never learns of it. */
export function identifyUser(user: AccountInfo): void {
  const { email = '', first_name, last_name, name, avatar, current_store: store, created_at } = user;
  const id = String(user.id ?? '');
  const common = { first_name, last_name, name };
  const zavlo_app_version = `v${env.APP_VERSION}`;
  try {
    customerMessaging.identify(email, { ...common, avatar, id, store, zavlo_app_version });
    logUXcam('userIdentity', { user: email });
    const properties = { ...common, avatar, store, zavlo_app_version, ota_version: runningUpdateLabel() };
    for (const [propertyName, value] of Object.entries(properties)) logUXcam('userProperty', { userProperty: { propertyName, value } });
    mixpanelInstance.identify(email);
    mixpanelInstance.setPeople({
      $email: email,
      $first_name: first_name,
      $last_name: last_name,
      $name: name,
      $avatar: String(avatar ?? ''),
      $created: created_at,
    });
    // A crash report names nobody by the address: the id finds the account.
    crashReports.setUser({ ...common, id, store, zavlo_app_version });
    attribution.setCustomerUserId(id);
  } catch {
    // Nothing in the app depends on it.
  }
}

/** At sign-out: what happens from now on belongs to nobody. Each service is told by itself, whatever becomes of the others. */
export const forgetUser: (() => void)[] = [
  () => customerMessaging.forget(),
  () => logUXcam('userIdentity', { user: '' }),
  () => mixpanelInstance.forget(),
  () => crashReports.setUser(null),
  () => attribution.setCustomerUserId(''),
  () => push.forget(),
  () => supportChat.resetUser(),
];

/** Customer messaging learns what kind of shop it speaks to. The back end writes yes and no as "1" and "0". */
export function reportStoreProfile({ name, url, referral_code, address, settings, meta }: StoreInfo): void {
  customerMessaging.setProfileAttributes({
    store_name: name,
    website: url,
    industry: meta?.business_sector ?? '',
    type_of_business: meta?.new_business === '0' ? 'Old' : 'New',
    no_of_weekly_orders: meta?.orders_per_week ?? 0,
    instagram_handle: settings?.social?.instagram ?? '',
    physical_store: meta?.physical_store === '0' ? 'No' : 'Yes',
    has_staff: meta?.have_staff === '1' ? 'Yes' : 'No',
    staff_no: meta?.staff_number,
    country: address?.country,
    state: address?.state,
    multilocation: Number(meta?.number_of_stores) > 1 ? 'Yes' : 'No',
    acquisition_channel: meta?.referal || (referral_code ? 'Referral Code' : ''),
  });
}
