import { currencySymbol } from '@/utils/lookups';
import { createSelector } from 'reselect';
import type { RootState } from '../rootState';
import { readAccount, readBank, readStore } from './read';

// The records as they came: for what changes or sends them whole, or asks whether a new one has come. What is shown is read without odd values, as below.
export const selectStore = (state: RootState) => state.settings.store;
export const getAccount = (state: RootState) => state.settings.account;

export const getStoreDetails = (state: RootState) => readStore(selectStore(state));
/** What is asked for one shop is kept under its id. */
export const getStoreId = (state: RootState) => getStoreDetails(state).id;
export const getAccountDetails = (state: RootState) => readAccount(getAccount(state));
export const getBank = (state: RootState) => readBank(state.settings.bank);
/** Whether the shop has an account that money can be paid out to. */
export const hasSettlementAccount = (state: RootState): boolean => {
  const { account_name, account_number, code } = getBank(state);
  return Boolean(account_name && account_number && code);
};
export const getSettings = createSelector([getStoreDetails, getAccountDetails, getBank], (store, account, bank) => ({ store, account, bank }));
/** Of the shop's currency. */
export const getCurrencySymbol = (state: RootState) => currencySymbol(getStoreDetails(state).currency);
