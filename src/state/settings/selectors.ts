import type { RootState } from '../rootState';

export const getSettings = (state: RootState) => state.settings;
export const selectStore = (state: RootState) => state.settings.store;
export const getStoreDetails = selectStore;
export const getAccount = (state: RootState) => state.settings.account;
export const getAccountDetails = getAccount;
export const getAccountInfo = getAccount;
export const getBank = (state: RootState) => state.settings.bank;
