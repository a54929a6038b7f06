import { STORE_SETUP_STATUS_COMPLETE } from '@/constants/values';
import { env } from '@/platform/env';
import { getGlobalData } from '@/state/global/selectors';
import type { RootState } from '@/state/rootState';
import { selectStore } from '@/state/settings/selectors';
import { flagOf } from '@/utils/answer';

/** Staff have rights, the owner needs none. */
export const isOwner = ({ auth: { permissions } }: RootState): boolean => !permissions;

/** The owner, and staff with the right to view the reports. */
export const canSeeFigures = ({ auth: { permissions } }: RootState): boolean => !permissions || flagOf(permissions.analytics?.view);

/** The back end writes it as a number, a text or a truth value. */
export const isWebsiteOnline = (state: RootState): boolean => Number(selectStore(state).online) === 1;

export const isOnboarded = (state: RootState): boolean => Boolean(selectStore(state).meta?.onBoard?.completed);

/** Where the shop's customers find it; before it has an address, where they will. */
export const getWebsiteAddress = (state: RootState): string => selectStore(state).url_link || `https://${env.STOREFRONT_DOMAIN}`;

/** Whoever is still shown around is not to be kept from it. */
export function isSettledIn(state: RootState): boolean {
  const { userhasSeenWalkthrough, showOnboardingTaskScreenOnsignin, storeSetupStatus } = getGlobalData(state);
  return userhasSeenWalkthrough && !showOnboardingTaskScreenOnsignin && storeSetupStatus === STORE_SETUP_STATUS_COMPLETE;
}
