import { internalAPIResource } from '@/services/rest';
import type { AccountInfo } from '@/state/settings/types';
import { UPDATE_ACCOUNT_INFO_URL, UPDATE_STORE_INFO_URL } from '@/state/settings/urls';
import { FETCH_BVN, FETCH_NIN, KYC_MATCH_TO_SETTLEMENT_ACCOUNT, KYC_SERVICE_PROVIDERS_AVAILABILITY_URL, VERIFY_CAC } from '../constants';
import type { CacRequest, IdentityRequest, KycProviderStatus, SettlementAccountMatch } from '../types';

/** They may take two minutes. */
const askAuthorities = (path: string, body: object) => internalAPIResource().post<unknown>(path, body, { limitMs: 150_000 });

// The numbers and the certificate are nobody else's business: send them with `useChange`, which keeps nothing, and not as a mutation, whose
// variables stay in the cache.
export const verifyBvn = (body: { bvn: string }) => askAuthorities(FETCH_BVN(), body);
export const verifyNIN = (body: { nin: string }) => askAuthorities(FETCH_NIN(), body);
export const verifyCAC = (body: CacRequest) => askAuthorities(VERIFY_CAC(), body);

/** Whether the authorities' services answer at present. */
export const fetchProviderStatus = (signal: AbortSignal) =>
  internalAPIResource().get<{ data?: KycProviderStatus }>(KYC_SERVICE_PROVIDERS_AVAILABILITY_URL(), { signal });

export const getKycMatchWithSettlementAccount = () => internalAPIResource().get<SettlementAccountMatch>(KYC_MATCH_TO_SETTLEMENT_ACCOUNT());
export const updateProfileRequest = (body: IdentityRequest) => internalAPIResource().put<{ user?: AccountInfo } | null>(UPDATE_ACCOUNT_INFO_URL(), body);
export const editBusinessNameRequest = (body: { business_name: string }) =>
  internalAPIResource().post<{ success?: boolean } | null>(UPDATE_STORE_INFO_URL(), body);
