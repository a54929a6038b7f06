import { internalAPIResource } from '@/services/rest';
import type { AccountInfo, BankInfo, StoreInfo } from './types';
import { FETCH_ACCOUNT_INFO_URL, FETCH_BANK_INFO_URL, FETCH_STORE_INFO_URL } from './urls';

interface StoreAnswer {
  store?: StoreInfo;
  /** The year-end summary. */
  wraps?: object | null;
  about_to_expire?: object[] | null;
  expired_domains?: object[] | null;
}

export const fetchStore = (signal: AbortSignal) => internalAPIResource().get<StoreAnswer>(FETCH_STORE_INFO_URL(), { signal });
export const fetchAccount = (signal: AbortSignal) => internalAPIResource().get<AccountInfo>(FETCH_ACCOUNT_INFO_URL(), { signal });
export const fetchBank = (signal: AbortSignal) => internalAPIResource().get<{ account?: BankInfo | null }>(FETCH_BANK_INFO_URL(), { signal });
