import type { PermissionSet } from '@/features/auth/types';

/** An area that staff may be given rights to. */
export type AppModule = keyof PermissionSet;

/** A member of staff as the back end sends it; any field but the id may be missing. */
export interface StaffMember {
  id: number;
  name?: string | null;
  email?: string | null;
  phone?: string | null;
  /** Whatever the owner calls it. No right comes with it. */
  role?: string | null;
  /** "pending", in any letter case, until the invitation is accepted. */
  status?: string | null;
  locations?: { id: number; name?: string }[] | null;
  permissions?: PermissionSet | null;
  /** Of the orders that the member has recorded. */
  order_count?: number | string | null;
}

/** Somebody about to be invited. The e-mail address tells one from another. */
export interface PendingStaffInvite {
  full_name: string;
  email: string;
  phone_number: string;
  /** By their ids. */
  locations: number[];
  /** The same for everybody who is invited together. */
  role_label: string;
}

/** What one area's rights are called on the screen. */
export interface PermissionRow {
  title: AppModule;
  permissions: { view?: boolean; manage?: boolean };
  permissionDescription: string;
}

export interface StaffAccountState {
  /** The people about to be invited, and the rights that they all get. */
  staffList: PendingStaffInvite[];
  permissions: PermissionSet;
  uiState: string;
  storeStaffs: StaffMember[];
  showStaffRemovalAlert: boolean;
  isStaffAccountFirstLaunch: boolean;
}

declare module '@/state/rootState' {
  interface RootState { staffaccount: StaffAccountState }
}
