import { internalAPIResource } from '@/services/rest';
import { isRecord, isRefusal } from '@/utils/answer';
import { ask, latest, send } from '@/state/effects';
import { KYC_SERVICE_PROVIDERS_AVAILABILITY_URL } from '../constants';
import type { KycProviderStatus } from '../types';
import { FETCH_KYC_SERVICE_PROVIDERS_STATUS, setKycServiceProviderStatus } from './actions';

function* fetchKycProvidersInfo() {
  try {
    const answer = yield* ask((signal) => internalAPIResource().get<{ data?: KycProviderStatus }>(KYC_SERVICE_PROVIDERS_AVAILABILITY_URL(), { signal }));
    if (isRefusal(answer)) return;
    // An empty record would read as services that are down.
    yield* send(setKycServiceProviderStatus(isRecord(answer?.data) ? answer.data : null));
  } catch {
    // What was known last still holds.
  }
}

/** Registers what this area does in the background. */
export function* kycWorker() {
  yield latest(FETCH_KYC_SERVICE_PROVIDERS_STATUS, fetchKycProvidersInfo);
}
