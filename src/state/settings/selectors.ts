import { env } from '@/platform/env';
import type { RootState } from '../rootState';

export const getSettings = (state: RootState) => state.settings;
export const selectStore = (state: RootState) => state.settings.store;
export const getStoreDetails = selectStore;
/** The shop's public website; the storefront service's own page while the shop has none. */
export const getWebsiteLink = (state: RootState) => state.settings.store.url_link || `https://${env.STOREFRONT_DOMAIN}`;
export const getAccount = (state: RootState) => state.settings.account;
export const getAccountDetails = getAccount;
export const getAccountInfo = getAccount;
export const getBank = (state: RootState) => state.settings.bank;
