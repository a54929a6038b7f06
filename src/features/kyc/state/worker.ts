import { isRecord, isRefusal } from '@/utils/answer';
import { ask, latest, send } from '@/state/effects';
import { fetchProviderStatus } from '../api/requests';
import { FETCH_KYC_SERVICE_PROVIDERS_STATUS, setKycServiceProviderStatus } from './actions';

function* fetchKycProvidersInfo() {
  try {
    const answer = yield* ask(fetchProviderStatus);
    if (isRefusal(answer)) return;
    // An empty record would read as services that are down.
    yield* send(setKycServiceProviderStatus(isRecord(answer?.data) ? answer.data : null));
  } catch {
    // What was known last still holds.
  }
}

/** Registers what this area does in the background. */
export function* kycSaga() {
  yield latest(FETCH_KYC_SERVICE_PROVIDERS_STATUS, fetchKycProvidersInfo);
}
