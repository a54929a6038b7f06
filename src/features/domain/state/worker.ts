import { ask, latest, read, send } from '@/state/effects';
import { getStoreId } from '@/state/settings/selectors';
import { isRecord, isRefusal, listOf } from '@/utils/answer';
import { fetchDomain, fetchDomainPage, fetchPaymentPage } from '../api/requests';
import { UI_STATE_FETCHING_DOMAINS, UI_STATE_FETCHING_DOMAINS_DONE } from '../constants';
import * as actions from './actions';

function* loadDomains({ payload: page, callback }: ReturnType<typeof actions.fetchDomains>) {
  const storeId = yield* read(getStoreId);
  if (storeId === undefined) return callback?.('error');
  yield* send(actions.setDomainUIState(UI_STATE_FETCHING_DOMAINS));
  try {
    const answer = yield* ask((signal) => fetchDomainPage(storeId, page, signal));
    if (answer && !isRefusal(answer) && Array.isArray(answer.data)) {
      yield* send((page === 1 ? actions.refreshDomains : actions.setDomains)(listOf(answer.data)));
      callback?.('success');
    } else callback?.('error', answer);
  } catch (failure) {
    // The list keeps what it had; the client has said what there is to say.
    callback?.('error', failure);
  } finally {
    yield* send(actions.setDomainUIState(UI_STATE_FETCHING_DOMAINS_DONE));
  }
}

function* loadDomain({ payload: { domainID, callback } }: ReturnType<typeof actions.fetchDomainInfo>) {
  try {
    const answer = yield* ask((signal) => fetchDomain(domainID, signal));
    if (answer && !isRefusal(answer) && isRecord(answer.meta)) callback('success', answer.meta);
    else callback('error', answer);
  } catch (failure) {
    callback('error', failure);
  }
}

function* loadPayments({ payload: page }: ReturnType<typeof actions.fetchDomainPaymentHistory>) {
  const storeId = yield* read(getStoreId);
  if (storeId === undefined) return;
  try {
    // Whoever comes to show them keeps them by `setDomainPaymentHistory`.
    yield* ask((signal) => fetchPaymentPage(storeId, page, signal));
  } catch {
    // Nobody waits for them.
  }
}

/** Registers what this area does in the background. */
export function* domainSaga() {
  yield latest(actions.FETCH_DOMAINS, loadDomains);
  yield latest(actions.FETCH_DOMAIN_INFO, loadDomain);
  yield latest(actions.FETCH_DOMAIN_PAYMENT_HISTORY, loadPayments);
}
