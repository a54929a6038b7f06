interface Right { manage: boolean; view: boolean }

export interface StaffAccountState {
  /** The people about to be invited, and the rights that they all get. */
  staffList: object[];
  permissions: { products: Right; orders: Right; messaging: Right; analytics: { view: boolean } };
  uiState: string;
  storeStaffs: object[];
  showStaffRemovalAlert: boolean;
  isStaffAccountFirstLaunch: boolean;
}

declare module '@/state/rootState' {
  interface RootState { staffaccount: StaffAccountState }
}
