import type { AreaRoutes } from '@/navigation/core/params';
import type { PendingStaffInvite, PermissionRow, StaffMember } from './types';

declare module '@/navigation/core/params' {
  interface RouteParams {
    ALL_ACCOUNT: undefined;
    INVITE_STAFF: undefined;
    EDIT_STAFF_INVITE: { staff: PendingStaffInvite };
    /** `lastStaffEmail`: of the person who is taken back out of the invitation when the merchant returns to the form. */
    CONFIRM_INVITE: { lastStaffEmail: string; featuresList: PermissionRow[] };
    INVITE_SUCCESS: undefined;
    EDIT_STAFF_ACCOUNT: { staff: StaffMember };
    STAFF_PROFILE_UPDATE_SUCCESS: undefined;
    STAFF_PROFILE: { staff: StaffMember };
    STAFF_LOGIN_ACTIVITY: { staff: StaffMember };
    STAFF_RECENT_ACTIVITY: { staff: StaffMember };
  }
}

export const routes: AreaRoutes = {};
