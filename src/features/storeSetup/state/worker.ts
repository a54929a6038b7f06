import { handleError, internalAPIResource } from '@/services/rest';
import { ask, latest, read, send } from '@/state/effects';
import { fetchStoreInfo } from '@/state/settings/actions';
import { getStoreDetails } from '@/state/settings/selectors';
import { BASIC_STORE_SETUP_URL, PREVALIDATE_STORE_SETUP_URL, STORE_SETUP_URL, UPDATE_STORE_SETUP_URL } from '../constants';
import * as actions from './actions';

/** How the request went and what came of it, as a callback takes them. */
function* post(path: string, body: object): Generator<unknown, ['success' | 'error', unknown], unknown> {
  try {
    return ['success', yield* ask(() => internalAPIResource().post(path, body))];
  } catch (failure) {
    return ['error', failure];
  }
}

function* prevalidateStoreSetup({ payload, callback }: ReturnType<typeof actions.prevalidateStoreSetupData>) {
  callback(...(yield* post(PREVALIDATE_STORE_SETUP_URL(), payload)));
}

function* basicStoreSetup({ payload, callback }: ReturnType<typeof actions.basicSetupUpdate>) {
  callback(...(yield* post(BASIC_STORE_SETUP_URL(), payload)));
}

function* setupStore({ payload, callback }: ReturnType<typeof actions.setSetupStore>) {
  const [status, answer] = yield* post(STORE_SETUP_URL(), payload.data);
  callback(status, answer);
  if (status === 'error') handleError(answer);
}

function* updateStoreSetup({ payload, callback }: ReturnType<typeof actions.setUpdateStoreSetup>) {
  const { id } = yield* read(getStoreDetails);
  const [status, answer] = yield* post(UPDATE_STORE_SETUP_URL(), { ...payload.data, store_id: String(id ?? '') });
  if (status === 'success') yield* send(fetchStoreInfo());
  callback(status, answer);
  if (status === 'error') handleError(answer);
}

/** Registers what this area does in the background. */
export function* storeSetupWorker() {
  yield latest(actions.PREVALIDATE_STORE_SETUP_DATA, prevalidateStoreSetup);
  yield latest(actions.BASIC_SETUP_UPDATE, basicStoreSetup);
  yield latest(actions.SET_SETUP_STORE, setupStore);
  yield latest(actions.SET_UPDATE_STORE_SETUP, updateStoreSetup);
}
