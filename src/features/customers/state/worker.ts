import { ask, latest, send } from '@/state/effects';
import { acceptedAnswer } from '@/utils/answer';
import { fetchCustomers } from '../api/requests';
import { FETCH_ALL_CUSTOMERS, setCustomers } from './actions';
import { resolveCustomersFromApi } from './selectors';

function* loadCustomers() {
  try {
    const { customers } = acceptedAnswer(yield* ask((signal) => fetchCustomers({}, signal)()));
    if (Array.isArray(customers.data)) yield* send(setCustomers(resolveCustomersFromApi(customers.data)));
  } catch {
    // The customers that are kept stay.
  }
}

/** Registers what this area does in the background. */
export function* customersSaga() {
  yield latest(FETCH_ALL_CUSTOMERS, loadCustomers);
}
