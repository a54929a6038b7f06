/*
 * Builds two KYC actions: one asks the worker for the providers' status, the other carries the
 * answer, or null, to the reducer.
 */
import type { KycProviderStatus } from '../types';

export const FETCH_KYC_SERVICE_PROVIDERS_STATUS = 'kyc/FETCH_KYC_SERVICE_PROVIDERS_STATUS';

export const fetchKycServiceProviderStatus = () => ({ type: FETCH_KYC_SERVICE_PROVIDERS_STATUS }) as const;
export const setKycServiceProviderStatus = (providerDetails: KycProviderStatus | null) =>
  ({ type: 'kyc/SET_KYC_SERVICE_PROVIDERS_STATUS', payload: { providerDetails } }) as const;
