import { INIT_STATE } from '@/state/actionTypes';
import { ask, latest, send } from '@/state/effects';
import { fetchNotifications } from '../api/requests';
import * as actions from './actions';

function* prefetch() {
  yield* send(actions.getNotifications());
}

function* loadNotifications({ callback }: ReturnType<typeof actions.getNotifications>) {
  try {
    // The start of the home page asks several times in one go: only the last of them becomes a request.
    yield Promise.resolve();
    const answer = yield* ask(fetchNotifications);
    if (answer === false) return callback?.('error', answer);
    yield* send(actions.setNotifications(answer?.notifications));
    callback?.('success', answer?.notifications);
  } catch (failure) {
    callback?.('error', failure);
  }
}

/** Registers what this area does in the background. */
export function* notificationWorker() {
  yield latest(INIT_STATE, prefetch);
  yield latest(actions.GET_NOTIFICATIONS, loadNotifications);
}
