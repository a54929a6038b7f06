import { fetchCode } from '@/platform/lateCode';
import { INIT_STATE } from '@/state/actionTypes';
import { ask, latest, read, send } from '@/state/effects';
import { onSignOut } from '@/state/signOut';
import type { ActionCallback } from '@/state/slice';
import { isRecord, isRefusal } from '@/utils/answer';
import { fetchNotifications } from '../api/requests';
import { tellOfNewOrder } from '../logic/readNotification';
import * as actions from './actions';
import { getAllNotifications } from './selectors';

function* prefetch() {
  yield* send(actions.getNotifications());
}

/** The home page's fetches wait for nothing, but may take the place of one that a screen waits for: it then hears how they went. */
let waiting: ActionCallback | null = null;
onSignOut(() => {
  waiting = null;
});

const tell: ActionCallback = (...outcome) => {
  const callback = waiting;
  waiting = null;
  callback?.(...outcome);
};

/** Orders come by the website, too, while the app is open: the bell must not count one that the lists and figures don't have. */
function refreshOpenOrders() {
  fetchCode(
    () => import('@/features/orders/public'),
    () => {},
  )
    .then(({ refreshOrders }) => refreshOrders())
    .catch(() => {});
}

function* loadNotifications({ callback }: ReturnType<typeof actions.getNotifications>) {
  waiting = callback ?? waiting;
  try {
    // The start of the home page asks several times in one go: only the last of them becomes a request.
    yield Promise.resolve();
    const answer = yield* ask(fetchNotifications);
    if (answer === false || isRefusal(answer)) return tell('error', answer);
    const known = yield* read(getAllNotifications);
    yield* send(actions.setNotifications(answer?.notifications));
    if (tellOfNewOrder(known, yield* read(getAllNotifications))) refreshOpenOrders();
    // One with other fields has none; one that holds nothing at all says nothing.
    tell('success', isRecord(answer) && Object.keys(answer).length > 0 ? (answer.notifications ?? []) : undefined);
  } catch (failure) {
    tell('error', failure);
  }
}

/** Registers what this area does in the background. */
export function* notificationSaga() {
  yield latest(INIT_STATE, prefetch);
  yield latest(actions.GET_NOTIFICATIONS, loadNotifications);
}
