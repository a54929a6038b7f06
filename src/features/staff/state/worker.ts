/*
 * Does the staff area's background work. The app's start only sends FETCH_ALL_STAFFS, so the
 * prefetch and a screen's own request both go through loadStaff. Leftover flags are cleared before
 * the listeners start, so the clearing cannot take down a flag that a new run has put up.
 */
import { delay } from 'redux-saga/effects';
import { INIT_STATE } from '@/state/actionTypes';
import { ask, latest, send } from '@/state/effects';
import { isRefusal, listOf } from '@/utils/answer';
import { fetchStaff } from '../api/requests';
import { UI_STATE_FETCHING_STAFFS, UI_STATE_FETCHING_STAFFS_DONE } from '../constants';
import * as actions from './actions';

const REMOVAL_ALERT_MS = 2500;

function* prefetch() {
  yield* send(actions.fetchAllStaffs());
}

function* loadStaff({ callback }: ReturnType<typeof actions.fetchAllStaffs>) {
  yield* send(actions.setStaffAccountUIState(UI_STATE_FETCHING_STAFFS));
  try {
    const answer = yield* ask(fetchStaff);
    // Keeps the old list and calls nobody back; the finally below still runs.
    if (isRefusal(answer)) return;
    // Caught below, so the old list stays and the callback hears 'error'.
    if (!Array.isArray(answer?.staff)) throw new TypeError('The answer holds no staff');
    yield* send(actions.setStaffs(listOf(answer.staff)));
    callback?.('success', answer);
  } catch (failure) {
    callback?.('error', failure);
  } finally {
    // redux-saga runs this after a cancellation too.
    yield* send(actions.setStaffAccountUIState(UI_STATE_FETCHING_STAFFS_DONE));
  }
}

function* announceRemoval() {
  yield* send(actions.setShowStaffRemovalAlert(true));
  // A newer alert cancels this wait, so the time counts from the last one.
  yield delay(REMOVAL_ALERT_MS);
  yield* send(actions.setShowStaffRemovalAlert(false));
}

/** Registers what this area does in the background. */
export function* staffaccountSaga() {
  // Both are kept on the phone: the app may have been closed while they were up.
  yield* send(actions.setShowStaffRemovalAlert(false));
  yield* send(actions.setStaffAccountUIState(UI_STATE_FETCHING_STAFFS_DONE));
  yield latest(INIT_STATE, prefetch);
  yield latest(actions.FETCH_ALL_STAFFS, loadStaff);
  yield latest(actions.SHOW_REMOVAL_ALERT, announceRemoval);
}
