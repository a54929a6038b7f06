/*
 * Turns the set-up commands into requests and reports each result to the command's callback. A
 * thrown failure becomes an ordinary 'error' pair in `outcomeOf`, so the sagas need no try blocks
 * of their own. Only the latest command of each type is served: a newer one cancels the one still
 * running, whose callback is then never called.
 */
import { handleError } from '@/services/rest';
import { ask, latest, read, send } from '@/state/effects';
import { fetchStoreInfo } from '@/state/settings/actions';
import { getStoreDetails } from '@/state/settings/selectors';
import { changeSetUp, checkSetUp, saveBasicSetUp, setUpStore } from '../api/requests';
import * as actions from './actions';

/** How the request went and what came of it, as a callback takes them. */
function* outcomeOf(request: () => Promise<unknown>): Generator<unknown, ['success' | 'error', unknown], unknown> {
  try {
    return ['success', yield* ask(request)];
  } catch (failure) {
    return ['error', failure];
  }
}

function* prevalidateStoreSetup({ payload, callback }: ReturnType<typeof actions.prevalidateStoreSetupData>) {
  callback(...(yield* outcomeOf(() => checkSetUp(payload))));
}

function* basicStoreSetup({ payload, callback }: ReturnType<typeof actions.basicSetupUpdate>) {
  callback(...(yield* outcomeOf(() => saveBasicSetUp(payload))));
}

function* setupStore({ payload, callback }: ReturnType<typeof actions.setSetupStore>) {
  const [status, answer] = yield* outcomeOf(() => setUpStore(payload.data));
  callback(status, answer);
  if (status === 'error') handleError(answer);
}

function* updateStoreSetup({ payload, callback }: ReturnType<typeof actions.setUpdateStoreSetup>) {
  const { id } = yield* read(getStoreDetails);
  // `store_id` comes last so that it overrides one in the data. A shop without an id gives an
  // empty string, not 'undefined'.
  const [status, answer] = yield* outcomeOf(() => changeSetUp({ ...payload.data, store_id: String(id ?? '') }));
  // Only a successful update loads the shop again; after a failure the stored record stays as it
  // was.
  if (status === 'success') yield* send(fetchStoreInfo());
  callback(status, answer);
  if (status === 'error') handleError(answer);
}

/** Registers what this area does in the background. */
export function* storeSetupSaga() {
  yield latest(actions.PREVALIDATE_STORE_SETUP_DATA, prevalidateStoreSetup);
  yield latest(actions.BASIC_SETUP_UPDATE, basicStoreSetup);
  yield latest(actions.SET_SETUP_STORE, setupStore);
  yield latest(actions.SET_UPDATE_STORE_SETUP, updateStoreSetup);
}
