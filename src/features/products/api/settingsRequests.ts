import { internalAPIResource } from '@/services/rest';
import type { BankInfo } from '@/state/settings/types';
import { GET_INVENTORY_SETTINGS, UPDATE_BANK_INFO_URL, VERIFY_BANK_ACCOUNT } from '@/state/settings/urls';
import type { InventorySettings } from '../types';

export const fetchInventorySettings = (signal?: AbortSignal) => () => internalAPIResource().get<InventorySettings>(GET_INVENTORY_SETTINGS(), { signal });

/** Gives the name in which a bank account is held. */
export const verifyBankAccount = (account: { account_number: string; bank_code: string }) =>
  internalAPIResource().post<{ data?: { account_name?: string } } | null>(VERIFY_BANK_ACCOUNT(), account);
export const updateBankInformationRequest = (account: { account_name: string; account_number: string; bank_name: string; code: string }) =>
  internalAPIResource().post<{ bank?: BankInfo } | null>(UPDATE_BANK_INFO_URL(), account);
