import type { PermissionSet } from '@/features/auth/types';

/** An area that staff may be given rights to. */
export type AppModule = keyof PermissionSet;
/** Of one area. The reports have none to manage. */
export type AreaRights = NonNullable<PermissionSet['products']>;

/** Whatever the owner calls it. No right comes with it. */
export type StaffRole = string;

/** A member of staff as the back end sends it; any field but the id may be missing. */
export interface StaffMember {
  id: number;
  name?: string | null;
  email?: string | null;
  phone?: string | null;
  role?: StaffRole | null;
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
  role_label: StaffRole;
}

/** An area in the table of rights. */
export interface PermissionRow {
  title: AppModule;
  permissions: AreaRights;
  permissionDescription: string;
}

/** Everybody who is invited together has one role and the same rights. */
export interface InvitationRequest {
  staff: { name: string; email: string; phone: string; location_ids: number[] }[];
  role: StaffRole;
  permissions: PermissionSet;
}

export interface StaffRequest {
  role: StaffRole;
  name: string;
  email: string;
  phone: string;
  permissions: Record<AppModule, AreaRights>;
  location_ids: number[];
}

/** Something that a member of staff did. */
export interface StaffActivity {
  id: number;
  /** In the back end's words. */
  description?: string | null;
  /** The back end's name for the kind of record, "App\\Order" for an order. */
  subject_type?: string | null;
  created_at?: string;
}

export interface StaffAccountState {
  /** The people about to be invited, and the rights that they all get. */
  staffList: PendingStaffInvite[];
  permissions: PermissionSet;
  uiState: string;
  /** Who works for the store, and who is invited to, as last fetched. */
  storeStaffs: StaffMember[];
  showStaffRemovalAlert: boolean;
  isStaffAccountFirstLaunch: boolean;
}

declare module '@/state/rootState' {
  interface RootState {
    staffaccount: StaffAccountState;
  }
}
