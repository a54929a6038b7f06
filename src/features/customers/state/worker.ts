import { internalAPIResource } from '@/services/rest';
import { isRefusal } from '@/utils/answer';
import { ask, latest, send } from '@/state/effects';
import { GET_CUSTOMERS_URL } from '../constants';
import type { CustomersPage } from '../types';
import { FETCH_ALL_CUSTOMERS, setCustomers } from './actions';
import { resolveCustomersFromApi } from './selectors';

function* loadCustomers() {
  try {
    const answer = yield* ask((signal) => internalAPIResource().get<CustomersPage>(GET_CUSTOMERS_URL(), { signal }));
    if (!isRefusal(answer)) yield* send(setCustomers(resolveCustomersFromApi(answer.customers.data)));
  } catch {
    // The customers that are kept stay.
  }
}

/** Registers what this area does in the background. */
export function* customersWorker() {
  yield latest(FETCH_ALL_CUSTOMERS, loadCustomers);
}
