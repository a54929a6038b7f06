import { Request } from '@/services/rest';
import { listOf } from '@/utils/answer';
import { ask, latest, read, send } from '@/state/effects';
import { DOMAIN_LIST_PAGINATION_LIMIT, FETCH_DOMAINS_URL, UI_STATE_FETCHING_DOMAINS, UI_STATE_FETCHING_DOMAINS_DONE } from '../constants';
import type { Domain } from '../types';
import { FETCH_DOMAINS, refreshDomains, setDomains, setDomainUIState, type fetchDomains } from './actions';

function* loadDomains({ payload: page }: ReturnType<typeof fetchDomains>) {
  const storeId = yield* read((state) => state.settings.store.id);
  yield* send(setDomainUIState(UI_STATE_FETCHING_DOMAINS));
  try {
    const answer = yield* ask(() => Request.get<{ data?: Domain[] }>({
      path: FETCH_DOMAINS_URL(storeId), queryParams: { page, limit: DOMAIN_LIST_PAGINATION_LIMIT },
    }));
    if (answer) yield* send((page === 1 ? refreshDomains : setDomains)(listOf(answer.data)));
  } catch {
    // The list keeps what it had; the client has said what there is to say.
  } finally {
    yield* send(setDomainUIState(UI_STATE_FETCHING_DOMAINS_DONE));
  }
}

/** Registers what this area does in the background. */
export function* domainWorker() {
  yield latest(FETCH_DOMAINS, loadDomains);
}
