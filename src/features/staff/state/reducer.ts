import { sliceReducer } from '@/state/slice';
import { UI_STATE_FETCHING_STAFFS_DONE } from '../constants';
import type { StaffAccountState } from '../types';

export const initialState: StaffAccountState = {
  staffList: [],
  permissions: { products: { manage: false, view: false }, orders: { manage: false, view: false }, messaging: { manage: false, view: false }, analytics: { view: false } },
  uiState: UI_STATE_FETCHING_STAFFS_DONE,
  storeStaffs: [],
  showStaffRemovalAlert: false,
  isStaffAccountFirstLaunch: true,
};

export const StaffAccountReducer = sliceReducer()(initialState, {});
