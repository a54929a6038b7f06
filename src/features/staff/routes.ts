/*
 * Adds the staff area's screens to the app's navigation, once as types and once as values. The
 * type half merges the parameters of these routes into the app-wide RouteParams; the value half
 * maps the same route names to their screens. A new screen needs an entry in both.
 */
import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { PendingStaffInvite, PermissionRow, StaffMember } from './types';

/**
 * Declaration merging adds these entries to the interface of that module and leaves the other
 * entries there as they are.
 */
declare module '@/navigation/core/params' {
  interface RouteParams {
    /**
     * undefined marks a route that takes no parameters.
     */
    ALL_ACCOUNT: undefined;
    /** `invited`: who was invited while the form still held them. */
    INVITE_STAFF: { invited?: { email: string } } | undefined;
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

/**
 * Each import() sits inside a function, which leaves it to lazy when a screen is loaded.
 * `satisfies` checks the table against AreaRoutes and still keeps its exact keys in the type.
 */
export const routes = {
  [ROUTES.ALL_ACCOUNT]: lazy(() => import('./list')),
  [ROUTES.INVITE_STAFF]: lazy(() => import('./invite/form')),
  [ROUTES.EDIT_STAFF_INVITE]: lazy(() => import('./invite/person')),
  [ROUTES.CONFIRM_INVITE]: lazy(() => import('./invite/review')),
  [ROUTES.INVITE_SUCCESS]: lazy(() => import('./invite/InviteSuccess')),
  [ROUTES.EDIT_STAFF_ACCOUNT]: lazy(() => import('./member/form')),
  [ROUTES.STAFF_PROFILE_UPDATE_SUCCESS]: lazy(() => import('./member/StaffProfileUpdateSuccess')),
  [ROUTES.STAFF_PROFILE]: lazy(() => import('./member/profile')),
  [ROUTES.STAFF_LOGIN_ACTIVITY]: lazy(() => import('./member/activity/StaffLoginActivity')),
  [ROUTES.STAFF_RECENT_ACTIVITY]: lazy(() => import('./member/activity/StaffRecentActivity')),
} satisfies AreaRoutes;
