import type { ActionCallback } from '../slice';
import type { AccountInfo, BankInfo, StoreInfo } from './types';

export const FETCH_STORE_INFO = 'settings/FETCH_STORE_INFO';
export const FETCH_BANK_INFO = 'settings/FETCH_BANK_INFO';
export const FETCH_ACCOUNT_INFO = 'settings/FETCH_ACCOUNT_INFO';

export const setStoreInfo = (store: StoreInfo) => ({ type: 'settings/SET_STORE_INFO', payload: { store } }) as const;
export const fetchStoreInfo = (callback?: ActionCallback) => ({ type: FETCH_STORE_INFO, callback }) as const;
export const updateStoreInfo = (store: StoreInfo) => ({ type: 'settings/UPDATE_STORE_INFO', payload: { store } }) as const;
export const setBankInfo = (bank: BankInfo) => ({ type: 'settings/SET_BANK_INFO', payload: { bank } }) as const;
export const fetchBankInfo = () => ({ type: FETCH_BANK_INFO }) as const;
export const updateBankInfo = (bank: BankInfo) => ({ type: 'settings/UPDATE_BANK_INFO', payload: { bank } }) as const;
export const setAccountInfo = (account: AccountInfo) => ({ type: 'settings/SET_ACCOUNT_INFO', payload: { account } }) as const;
export const fetchAccountInfo = (callback?: ActionCallback) => ({ type: FETCH_ACCOUNT_INFO, callback }) as const;
export const setCustomerCharge = (charge_customer: boolean) => ({ type: 'settings/SET_CUSTOMER_CHARGE', payload: { charge_customer } }) as const;
