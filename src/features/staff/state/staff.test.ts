/*
 * Drives the staff state through the app's store: actions are dispatched and the resulting slice
 * is read back. The tests share that store, so each begins with a logout and a new token. The back
 * end's answers are scripted and used up in order, which makes the number and sequence of fetches
 * matter.
 */
import { runSaga } from 'redux-saga';
import { saveIdToken } from '@/features/auth/public';
import { backEnd, settled } from '@/state/backEnd.fixture';
import { initState, logout } from '@/state/global/actions';
import { store } from '@/state/store';
import { UI_STATE_FETCHING_STAFFS, UI_STATE_FETCHING_STAFFS_DONE } from '../constants';
import { invitationOf } from '../logic/invitation';
import type { PendingStaffInvite } from '../types';
import * as actions from './actions';
import { staffaccountWorker } from './worker';

const state = () => store.getState().staffaccount;
/**
 * `more` is spread last, so it overrides the defaults.
 */
const person = (email: string, more: Partial<PendingStaffInvite> = {}): PendingStaffInvite =>
  ({ full_name: 'Sam Ade', email, phone_number: '08031234567', locations: [7], role_label: 'Sales', ...more });

beforeEach(() => {
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
});
// Undoes the fake timers of the removal test even if it fails, so that later tests wait in real
// time.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('an invitation is put together, sent whole and then forgotten', () => {
  const [sam, ada, obi] = ['sam@x.ng', 'ada@x.ng', 'obi@x.ng'].map((email) => person(email)) as [PendingStaffInvite, PendingStaffInvite, PendingStaffInvite];
  for (const one of [sam, ada, obi]) store.dispatch(actions.addNewStaff(one));
  // The person is found by the old address, since the edit changes the address itself.
  store.dispatch(actions.editStaffBeforeInvite({ oldDetails: ada, newDetails: { ...ada, email: 'ada.obi@x.ng', locations: [8, 7] } }));
  store.dispatch(actions.deleteStaffBeforeInvite('obi@x.ng'));
  // Letter case counts in the comparison, so this removes nobody and sam stays.
  store.dispatch(actions.deleteStaffBeforeInvite('SAM@x.ng'));
  store.dispatch(actions.editStaffRoleBeforeInvite('Manager'));
  // Turns on manage alone; view comes from the next action, which is why orders end up with both.
  store.dispatch(actions.setPermissions({ featureTitle: 'orders', accessOption: 'manage' }));
  store.dispatch(actions.autoCheckViewPermission('orders'));
  // The two switches cancel out: view goes from false to true and back to false.
  store.dispatch(actions.setPermissions({ featureTitle: 'analytics', accessOption: 'view' }));
  store.dispatch(actions.setPermissions({ featureTitle: 'analytics', accessOption: 'view' }));
  const none = { manage: false, view: false };
  expect(invitationOf(state().staffList, state().permissions)).toEqual({
    staff: [
      { name: 'Sam Ade', email: 'sam@x.ng', phone: '08031234567', location_ids: [7] },
      { name: 'Sam Ade', email: 'ada.obi@x.ng', phone: '08031234567', location_ids: [8, 7] },
    ],
    role: 'Manager',
    permissions: { products: none, orders: { manage: true, view: true }, messaging: none, analytics: { view: false } },
  });
  store.dispatch(actions.resetStaffDetailsAfterInvite());
  expect([state().staffList, state().permissions.orders]).toEqual([[], none]);
});

test('the home screen’s prefetch brings the staff; whatever holds no list leaves them as they are', async () => {
  const heard = jest.fn();
  // The first answer goes to the prefetch that initState starts, the other three to the loop. {}
  // holds no list and counts as a failure, the body with status 403 is a refusal although it
  // carries a list, and the last answer really empties the staff.
  backEnd({ 'settings/staff': [{ staff: [{ id: 41 }] }, {}, { status: 403, staff: [] }, { staff: [] }] });
  store.dispatch(initState());
  await settled();
  for (const count of [1, 1, 0]) {
    store.dispatch(actions.fetchAllStaffs(heard));
    // The flag goes up before the request is answered, so it can be read right after the dispatch.
    expect(state().uiState).toBe(UI_STATE_FETCHING_STAFFS);
    await settled();
    expect([state().storeStaffs.length, state().uiState]).toEqual([count, UI_STATE_FETCHING_STAFFS_DONE]);
  }
  // Three fetches give two outcomes, because a refusal is not reported to the callback. The
  // prefetch passes none.
  expect(heard.mock.calls.map(([status]) => status as string)).toEqual(['error', 'success']);
});

test('a removal is told until 2.5 seconds after the last one', async () => {
  jest.useFakeTimers();
  // Alerts go up at 0 and 1000 ms. At 3000 ms the first would have ended (2500), but the second
  // has started the time anew; at 3600 ms that one is over too (3500).
  for (const [wait, isTold] of [[1000, true], [2000, true], [600, false]] as const) {
    // The round of 600 ms only waits, without a new alert.
    if (wait > 600) store.dispatch(actions.showStaffRemovalAlert());
    await jest.advanceTimersByTimeAsync(wait);
    expect(state().showStaffRemovalAlert).toBe(isTold);
  }
});

test('what the last run of the app left up does not stay up', () => {
  // Both flags are put up by hand, as an app closed halfway would leave them.
  store.dispatch(actions.setShowStaffRemovalAlert(true));
  store.dispatch(actions.setStaffAccountUIState(UI_STATE_FETCHING_STAFFS));
  runSaga(store, staffaccountWorker);
  expect([state().showStaffRemovalAlert, state().uiState]).toEqual([false, UI_STATE_FETCHING_STAFFS_DONE]);
});
