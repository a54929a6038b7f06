export interface StaffAccountState {
  staffList: object[];
  permissions: object;
  uiState: string;
  storeStaffs: object[];
  showStaffRemovalAlert: boolean;
  isStaffAccountFirstLaunch: boolean;
}

declare module '@/state/rootState' {
  interface RootState { staffaccount: StaffAccountState }
}
