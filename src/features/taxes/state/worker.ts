import { INIT_STATE } from '@/state/actionTypes';
import { ask, latest, send } from '@/state/effects';
import { fetchTaxTypesSilently } from '../api/requests';
import { FETCH_ALL_TAX_TYPES, fetchAllTaxTypes, setTaxTypes } from './actions';

function* prefetch() {
  yield* send(fetchAllTaxTypes());
}

function* loadTaxTypes() {
  try {
    yield* send(setTaxTypes(yield* ask(fetchTaxTypesSilently)));
  } catch {
    // What is kept stays.
  }
}

/** Registers what this area does in the background. */
export function* taxSaga() {
  yield latest(INIT_STATE, prefetch);
  yield latest(FETCH_ALL_TAX_TYPES, loadTaxTypes);
}
