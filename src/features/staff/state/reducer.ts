/*
 * Holds the staff area's state: the invitation being put together and the store's staff as last
 * fetched. The invitation is a queue of people plus one set of rights for them all; withRights
 * changes one area of those rights, and withoutInvitation resets queue and rights together. Queued
 * people are found by e-mail address, members of staff by id. The handlers return a new state and
 * leave the old one untouched.
 */
import type { PermissionSet } from '@/features/auth/types';
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import { idOf } from '@/utils/answer';
import { UI_STATE_FETCHING_STAFFS_DONE } from '../constants';
import type { AppModule, AreaRights, StaffAccountState } from '../types';
import type * as actions from './actions';

/**
 * Three areas share this one object, so it must not be changed in place; withRights copies it
 * before merging.
 */
const none = { manage: false, view: false };
const initialState: StaffAccountState = {
  staffList: [],
  permissions: { products: none, orders: none, messaging: none, analytics: { view: false } } satisfies Required<PermissionSet>,
  uiState: UI_STATE_FETCHING_STAFFS_DONE,
  storeStaffs: [],
  showStaffRemovalAlert: false,
  isStaffAccountFirstLaunch: true,
};

/**
 * `change` returns just the rights to alter, which are laid over the present ones. From { manage:
 * false, view: false }, SET_PERMISSIONS for manage gives { manage: true, view: false }, and
 * AUTO_CHECK_VIEW_PERMISSION then gives { manage: true, view: true }.
 */
const withRights = (state: StaffAccountState, area: AppModule, change: (rights: AreaRights) => AreaRights): StaffAccountState => {
  // An area without an entry starts empty, so switching a right that was not set turns it on.
  const rights: AreaRights = state.permissions[area] ?? {};
  return { ...state, permissions: { ...state.permissions, [area]: { ...rights, ...change(rights) } } };
};

const withoutInvitation = (state: StaffAccountState) => ({ ...state, staffList: initialState.staffList, permissions: initialState.permissions });

/**
 * Addresses are compared exactly, letter case included. Adding does not look for an address that
 * is already queued.
 */
export const StaffAccountReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'staffaccount/ADD_NEW_STAFF': (state, { newStaff }) => ({ ...state, staffList: [...state.staffList, newStaff] }),
  'staffaccount/SET_PERMISSIONS': (state, { featureTitle, accessOption }) =>
    withRights(state, featureTitle, (rights) => ({ [accessOption]: !rights[accessOption] })),
  'staffaccount/AUTO_CHECK_VIEW_PERMISSION': (state, { featureLabel }) => withRights(state, featureLabel, () => ({ view: true })),
  'staffaccount/DELETE_STAFF_BEFORE_INVITE': (state, { staffEmail }) => ({ ...state, staffList: state.staffList.filter(({ email }) => email !== staffEmail) }),
  'staffaccount/EDIT_STAFF_BEFORE_INVITE': (state, { staffDetails: { oldDetails, newDetails } }) => ({
    ...state,
    staffList: state.staffList.map((person) => (person.email === oldDetails.email ? newDetails : person)),
  }),
  'staffaccount/EDIT_STAFF_ROLE_BEFORE_INVITE': (state, { staffRole }) => ({
    ...state,
    staffList: state.staffList.map((person) => ({ ...person, role_label: staffRole })),
  }),
  'staffaccount/RESET_STAFF_DETAILS_AFTER_INVITE': withoutInvitation,
  'staffaccount/UNQUEUE_INVITED': (state, { emails }) => {
    const staffList = state.staffList.filter(({ email }) => !emails.includes(email));
    // With nobody left, the rights go too. If sam and ada are queued and only sam was invited, ada
    // stays with the chosen rights.
    return staffList.length === 0 ? withoutInvitation(state) : { ...state, staffList };
  },
  'staffaccount/SET_STAFFS': (state, { staffs }) => ({ ...state, storeStaffs: staffs }),
  'staffaccount/SET_CHANGED_STAFF': (state, { changed }) => ({
    ...state,
    storeStaffs: state.storeStaffs.map((member) => (idOf(member.id) === idOf(changed.id) ? { ...member, ...changed } : member)),
  }),
  'staffaccount/REMOVE_STAFF': (state, { id }) => ({ ...state, storeStaffs: state.storeStaffs.filter((member) => idOf(member.id) !== idOf(id)) }),
  'staffaccount/SET_STAFF_ACCOUNT_UI_STATE': (state, { uiState }) => ({ ...state, uiState }),
  'staffaccount/SET_STAFF_ACCOUNT_FIRST_LAUNCH': (state, { isFirstLaunch }) => ({ ...state, isStaffAccountFirstLaunch: isFirstLaunch }),
  'staffaccount/SET_SHOW_STAFF_REMOVAL_ALERT': (state, { status }) => ({ ...state, showStaffRemovalAlert: status }),
});
