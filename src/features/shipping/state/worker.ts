import { INIT_STATE } from '@/state/actionTypes';
import { ask, every, latest, read, send } from '@/state/effects';
import type { setCurrentLocation } from '@/state/global/actions';
import { getCurrentLocation } from '@/state/global/selectors';
import { fetchDeliveryCompaniesSilently, fetchShippingTypesSilently } from '../api/requests';
import {
  FETCH_ALL_DELIVERY_COMPANIES,
  FETCH_ALL_SHIPPING_TYPES,
  fetchAllDeliveryCompanies,
  fetchAllShippingTypes,
  setDeliveryCompanies,
  setShippingTypes,
} from './actions';
import { resolveDeliveryCompaniesFromApi } from './selectors';

const locationId = (state: Parameters<typeof getCurrentLocation>[0]) => getCurrentLocation(state)?.id;

function* prefetch() {
  yield* send(fetchAllShippingTypes());
  yield* send(fetchAllDeliveryCompanies());
}

function* loadShippingTypes() {
  const location = yield* read(locationId);
  if (location === undefined) return;
  try {
    const shippingTypes = yield* ask((signal) => fetchShippingTypesSilently(location, signal));
    if ((yield* read(locationId)) === location) yield* send(setShippingTypes(shippingTypes));
  } catch {
    // What is kept stays.
  }
}

function* loadDeliveryCompanies() {
  try {
    const { logistics } = yield* ask(fetchDeliveryCompaniesSilently);
    if (Array.isArray(logistics)) yield* send(setDeliveryCompanies(resolveDeliveryCompaniesFromApi(logistics)));
  } catch {
    // What is kept stays.
  }
}

/** Registers what this area does in the background. */
export function* shippingSaga() {
  let shownLocation = yield* read(locationId);
  yield latest(INIT_STATE, prefetch);
  yield latest(FETCH_ALL_SHIPPING_TYPES, loadShippingTypes);
  yield latest(FETCH_ALL_DELIVERY_COMPANIES, loadDeliveryCompanies);
  // Another location has its own prices: an order must not be sold at those of the last one while the new ones are on their way.
  yield every('global/SET_CURRENT_LOCATION', function* follow({ payload: { location } }: ReturnType<typeof setCurrentLocation>) {
    if (location && shownLocation !== undefined && location.id !== shownLocation) yield* send(setShippingTypes(null));
    shownLocation = location?.id ?? shownLocation;
  });
}
