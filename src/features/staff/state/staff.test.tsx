/*
 * Checks the staff state from outside, by dispatching to the app's store and reading the slice
 * afterwards. It follows an invitation from the queue to the request body, then the ways a fetch
 * can end, and last the flags that are up for a time only. Where answers are given in turn, each
 * fetch uses up one, so the expected counts depend on their order.
 */
import { runSaga } from 'redux-saga';
import { initState } from '@/state/global/actions';
import { backEnd, dispatch, inTurn, noConnection, status, store, wait } from '@/testing';
import { UI_STATE_FETCHING_STAFFS, UI_STATE_FETCHING_STAFFS_DONE } from '../constants';
import { invitationOf } from '../logic/invitation';
import type { PendingStaffInvite } from '../types';
import { StaffAccountActions as actions } from '.';
import { staffaccountSaga } from './worker';

/**
 * Read anew at each call, because the reducer replaces the slice instead of changing it.
 */
const state = () => store.getState().staffaccount;
const person = (email: string, more: Partial<PendingStaffInvite> = {}): PendingStaffInvite => ({
  full_name: 'Sam Ade',
  email,
  phone_number: '08031234567',
  locations: [7],
  role_label: 'Sales',
  ...more,
});

test('an invitation is put together, sent whole and then forgotten', () => {
  // map returns an array of no fixed length; the cast tells the compiler that there are three
  // people.
  const [sam, ada, obi] = ['sam@x.ng', 'ada@x.ng', 'obi@x.ng'].map((email) => person(email)) as [PendingStaffInvite, PendingStaffInvite, PendingStaffInvite];
  for (const one of [sam, ada, obi]) dispatch(actions.addNewStaff(one));
  // The changed person keeps the place in the queue, so ada is still second in the request.
  dispatch(actions.editStaffBeforeInvite({ oldDetails: ada, newDetails: { ...ada, email: 'ada.obi@x.ng', locations: [8, 7] } }));
  dispatch(actions.deleteStaffBeforeInvite('obi@x.ng'));
  dispatch(actions.deleteStaffBeforeInvite('SAM@x.ng'));
  // Overwrites 'Sales' for both people who are left; the request then names the role once.
  dispatch(actions.editStaffRoleBeforeInvite('Manager'));
  dispatch(actions.setPermissions({ featureTitle: 'orders', accessOption: 'manage' }));
  dispatch(actions.autoCheckViewPermission('orders'));
  dispatch(actions.setPermissions({ featureTitle: 'analytics', accessOption: 'view' }));
  dispatch(actions.setPermissions({ featureTitle: 'analytics', accessOption: 'view' }));
  const none = { manage: false, view: false };
  expect(invitationOf(state().staffList, state().permissions)).toEqual({
    staff: [
      { name: 'Sam Ade', email: 'sam@x.ng', phone: '08031234567', location_ids: [7] },
      { name: 'Sam Ade', email: 'ada.obi@x.ng', phone: '08031234567', location_ids: [8, 7] },
    ],
    role: 'Manager',
    permissions: { products: none, orders: { manage: true, view: true }, messaging: none, analytics: { view: false } },
  });
  // Clears the chosen rights as well as the queue, so the next invitation starts from none.
  dispatch(actions.resetStaffDetailsAfterInvite());
  expect([state().staffList, state().permissions.orders]).toEqual([[], none]);
});

test('whatever holds no list leaves the staff as they are; a gap in it is nobody', async () => {
  const heard = jest.fn();
  // The null in the first list is dropped, which leaves one member. {} holds no list, the body
  // with status 403 is a refusal in spite of its list, and status(403) fails the request, so these
  // three keep that member. The empty list at the end is a proper answer and clears the staff.
  backEnd({ 'GET settings/staff': inTurn({ staff: [null, { id: 41 }] }, {}, { status: 403, staff: [] }, status(403), { staff: [] }) });
  for (const count of [1, 1, 1, 1, 0]) {
    dispatch(actions.fetchAllStaffs(heard));
    expect(state().uiState).toBe(UI_STATE_FETCHING_STAFFS);
    await wait();
    expect([state().storeStaffs.length, state().uiState]).toEqual([count, UI_STATE_FETCHING_STAFFS_DONE]);
  }
  // Five fetches give four outcomes: the refusal in the body ends loadStaff before any callback,
  // while {} and status(403) end in its catch.
  expect(heard.mock.calls.map(([outcome]) => outcome as string)).toEqual(['success', 'error', 'error', 'success']);
});

test('whoever starts the app finds the staff as they are by now', async () => {
  // The staff request has one answer for each of the two starts; the app's other requests find no
  // connection.
  backEnd({ 'GET settings/staff': inTurn({ staff: [{ id: 41 }] }, { staff: [{ id: 42 }] }), '*': noConnection });
  for (const id of [41, 42]) {
    dispatch(initState());
    await wait();
    // The second start replaces the list instead of adding to it.
    expect(state().storeStaffs).toEqual([{ id }]);
  }
});

test('a removal is told until 2.5 seconds after the last one', async () => {
  dispatch(actions.showStaffRemovalAlert());
  await wait(1000);
  // Starts the 2500 ms anew at 1000, so the alert lasts until 3500: still up at 3000, gone at
  // 3600.
  dispatch(actions.showStaffRemovalAlert());
  await wait(2000);
  expect(state().showStaffRemovalAlert).toBe(true);
  await wait(600);
  expect(state().showStaffRemovalAlert).toBe(false);
});

test('what the last run of the app left up does not stay up', () => {
  dispatch(actions.setShowStaffRemovalAlert(true));
  dispatch(actions.setStaffAccountUIState(UI_STATE_FETCHING_STAFFS));
  // The saga resets both before it first waits, so the state can be checked at once. Given no
  // channel, runSaga makes a separate one, so this run does not hear later dispatches to the
  // store.
  runSaga(store, staffaccountSaga);
  expect([state().showStaffRemovalAlert, state().uiState]).toEqual([false, UI_STATE_FETCHING_STAFFS_DONE]);
});
