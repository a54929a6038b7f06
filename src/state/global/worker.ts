import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { handleError } from '@/services/rest';
import { INIT_STATE } from '../actionTypes';
import { isRecord, listOf } from '@/utils/answer';
import { ask, every, latest, read, send } from '../effects';
import { setAccountInfo } from '../settings/actions';
import type { StoreAction } from '../slice';
import * as actions from './actions';
import { readLocation, readLocations, readStats } from './read';
import { fetchCountries, fetchLocations, fetchStates, fetchStats, savePushToken } from './requests';
import { getAssignedLocations, getCurrentLocation } from './selectors';
import type { Location } from './types';

/** From now on the back end sends this device what concerns the signed-in user. */
function* registerPushToken({ payload }: ReturnType<typeof actions.setPushNotificationToken>) {
  try {
    const { user } = yield* ask(() => savePushToken(payload.token));
    if (isRecord(user)) yield* send(setAccountInfo(user));
  } catch {
    // The next start registers it again.
  }
}

function* prefetch() {
  yield* send(actions.resolveStats());
}

function* loadStats() {
  const location = yield* read(getCurrentLocation);
  if (!location) return;
  try {
    const { stats } = yield* ask((signal) => fetchStats(location.id, signal));
    if (isRecord(stats) && Object.keys(readStats(stats)).length > 0) yield* send(actions.setStats(stats));
  } catch {
    // The figures that are shown stay.
  }
}

/** Fetches for an action whose sender may want to know, and whose user is told of a failure. */
function* load<Answer>(
  request: (signal: AbortSignal) => Promise<Answer>,
  { callback }: StoreAction,
  store: (answer: Answer) => Generator<unknown, void, unknown>,
) {
  try {
    const answer = yield* ask(request);
    yield* store(answer);
    callback?.('success', answer);
  } catch (failure) {
    callback?.('error', failure);
    // Of a load that met a broken server the client has said nothing.
    handleError(failure === NETWORK_ERROR_HANDLED ? undefined : failure);
  }
}

const loadLocations = (action: StoreAction) =>
  load(fetchLocations, action, function* store({ data }) {
    const locations = listOf(data.assigned_locations);
    yield* send(actions.setLocations(locations));
    // A member's own are also kept from when they signed in.
    if ((yield* read(getAssignedLocations)).length > 0 && locations.length > 0) yield* send(actions.setAssignedLocations(locations));
    // One that the user has chosen, even while this list was on its way, stays, but not one where they don't work any more.
    const current = yield* read(getCurrentLocation);
    const theirs = readLocations(locations);
    const worksAt = (place: Location) => theirs.length === 0 || theirs.some(({ id }) => id === place.id);
    if (current && worksAt(current)) return;
    const signedInto = readLocation(data.logged_in_location);
    const next = signedInto && worksAt(signedInto) ? data.logged_in_location : current && theirs[0];
    if (next) yield* send(actions.setCurrentLocation(next));
  });

function* storeList<Item>(list: Item[], set: (list: Item[]) => StoreAction) {
  if (!Array.isArray(list)) throw new TypeError('The back end answered with something other than a list');
  yield* send(set(listOf(list)));
}
const loadCountries = (action: StoreAction) => load(fetchCountries, action, (countries) => storeList(countries, actions.setCountries));
const loadStates = (action: ReturnType<typeof actions.getStates>) =>
  load(
    (signal) => fetchStates(action.payload.country, signal),
    action,
    (states) => storeList(states, actions.setStates),
  );

export function* globalSaga() {
  yield every(actions.SET_PUSH_NOTIFICATION_TOKEN, registerPushToken);
  yield latest(INIT_STATE, prefetch);
  yield latest(actions.RESOLVE_STATS, loadStats);
  yield latest(actions.GET_LOCATIONS, loadLocations);
  yield latest(actions.GET_COUNTRIES, loadCountries);
  yield latest(actions.GET_STATES, loadStates);
}
