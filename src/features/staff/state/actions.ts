import type { ActionCallback } from '@/state/slice';
import type { AppModule, PendingStaffInvite, StaffMember } from '../types';

export const FETCH_ALL_STAFFS = 'staffaccount/FETCH_ALL_STAFFS';
export const SHOW_REMOVAL_ALERT = 'staffaccount/SHOW_REMOVAL_ALERT';

export const addNewStaff = (newStaff: PendingStaffInvite) => ({ type: 'staffaccount/ADD_NEW_STAFF', payload: { newStaff } }) as const;
/** Turns one right of those who are about to be invited on or off. */
export const setPermissions = (payload: { featureTitle: AppModule; accessOption: 'view' | 'manage' }) =>
  ({ type: 'staffaccount/SET_PERMISSIONS', payload }) as const;
/** Whoever manages an area sees it too. */
export const autoCheckViewPermission = (featureLabel: AppModule) => ({ type: 'staffaccount/AUTO_CHECK_VIEW_PERMISSION', payload: { featureLabel } }) as const;
export const deleteStaffBeforeInvite = (staffEmail: string) => ({ type: 'staffaccount/DELETE_STAFF_BEFORE_INVITE', payload: { staffEmail } }) as const;
export const editStaffBeforeInvite = (staffDetails: { oldDetails: PendingStaffInvite; newDetails: PendingStaffInvite }) =>
  ({ type: 'staffaccount/EDIT_STAFF_BEFORE_INVITE', payload: { staffDetails } }) as const;
/** One role for everybody who is invited together. */
export const editStaffRoleBeforeInvite = (staffRole: string) => ({ type: 'staffaccount/EDIT_STAFF_ROLE_BEFORE_INVITE', payload: { staffRole } }) as const;
export const resetStaffDetailsAfterInvite = () => ({ type: 'staffaccount/RESET_STAFF_DETAILS_AFTER_INVITE' }) as const;
/** Whoever was queued while these were being invited stays, with the rights that were chosen. */
export const unqueueInvited = (emails: readonly string[]) => ({ type: 'staffaccount/UNQUEUE_INVITED', payload: { emails } }) as const;

export const fetchAllStaffs = (callback: ActionCallback | null = null) => ({ type: FETCH_ALL_STAFFS, callback }) as const;
export const setStaffs = (staffs: StaffMember[]) => ({ type: 'staffaccount/SET_STAFFS', payload: { staffs } }) as const;
/** Fields that `changed` does not name stay as they are. */
export const setChangedStaff = (changed: StaffMember) => ({ type: 'staffaccount/SET_CHANGED_STAFF', payload: { changed } }) as const;
export const removeStaff = (id: number) => ({ type: 'staffaccount/REMOVE_STAFF', payload: { id } }) as const;
export const setStaffAccountUIState = (uiState: string) => ({ type: 'staffaccount/SET_STAFF_ACCOUNT_UI_STATE', payload: { uiState } }) as const;
export const setStaffAccountFirstLaunch = (isFirstLaunch: boolean) =>
  ({ type: 'staffaccount/SET_STAFF_ACCOUNT_FIRST_LAUNCH', payload: { isFirstLaunch } }) as const;

/** Has the list say for a moment that somebody was removed. */
export const showStaffRemovalAlert = () => ({ type: SHOW_REMOVAL_ALERT }) as const;
export const setShowStaffRemovalAlert = (status: boolean) => ({ type: 'staffaccount/SET_SHOW_STAFF_REMOVAL_ALERT', payload: { status } }) as const;
