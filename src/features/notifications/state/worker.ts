import { INIT_STATE } from '@/state/actionTypes';
import { ask, latest, send } from '@/state/effects';
import { onSignOut } from '@/state/signOut';
import type { ActionCallback } from '@/state/slice';
import { fetchNotifications } from '../api/requests';
import * as actions from './actions';

function* prefetch() {
  yield* send(actions.getNotifications());
}

/** The home page's fetches wait for nothing, but may take the place of one that a screen waits for: it then hears how they went. */
let waiting: ActionCallback | null = null;
onSignOut(() => { waiting = null; });

const tell: ActionCallback = (...outcome) => {
  const callback = waiting;
  waiting = null;
  callback?.(...outcome);
};

function* loadNotifications({ callback }: ReturnType<typeof actions.getNotifications>) {
  waiting = callback ?? waiting;
  try {
    // The start of the home page asks several times in one go: only the last of them becomes a request.
    yield Promise.resolve();
    const answer = yield* ask(fetchNotifications);
    if (answer === false) return tell('error', answer);
    yield* send(actions.setNotifications(answer?.notifications));
    tell('success', answer?.notifications);
  } catch (failure) {
    tell('error', failure);
  }
}

/** Registers what this area does in the background. */
export function* notificationWorker() {
  yield latest(INIT_STATE, prefetch);
  yield latest(actions.GET_NOTIFICATIONS, loadNotifications);
}
