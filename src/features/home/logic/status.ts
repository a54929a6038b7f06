import { STORE_SETUP_STATUS_COMPLETE } from '@/constants/values';
import { env } from '@/platform/env';
import type { RootState } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { flagOf } from '@/utils/answer';

/** The owner, and staff with the right to view the reports. */
export const canSeeFigures = ({ auth: { permissions } }: RootState): boolean => !permissions || flagOf(permissions.analytics?.view);

export const isWebsiteOnline = (state: RootState): boolean => Boolean(getStoreDetails(state).online);

export const isOnboarded = (state: RootState): boolean => Boolean(getStoreDetails(state).meta?.onBoard?.completed);

/** Where the shop's customers find it; before it has an address, where they will. */
export const getWebsiteAddress = (state: RootState): string => getStoreDetails(state).url_link || `https://${env.STOREFRONT_DOMAIN}`;

/** Whether the user has come to stay: the shop is set up, and its owner is not on the way to the website's steps. */
const hasArrived = ({ global: { showOnboardingTaskScreenOnsignin, storeSetupStatus } }: RootState) =>
  !showOnboardingTaskScreenOnsignin && storeSetupStatus === STORE_SETUP_STATUS_COMPLETE;

export const isToBeShownAround = (state: RootState): boolean => hasArrived(state) && !state.global.userhasSeenWalkthrough;
/** Whoever is still shown around is not to be kept from it. */
export const isSettledIn = (state: RootState): boolean => hasArrived(state) && state.global.userhasSeenWalkthrough;
