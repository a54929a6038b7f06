import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    ALL_ACCOUNT: AnyParams;
    INVITE_STAFF: AnyParams;
    EDIT_STAFF_INVITE: AnyParams;
    CONFIRM_INVITE: AnyParams;
    INVITE_SUCCESS: AnyParams;
    EDIT_STAFF_ACCOUNT: AnyParams;
    STAFF_PROFILE_UPDATE_SUCCESS: AnyParams;
    STAFF_PROFILE: AnyParams;
    STAFF_LOGIN_ACTIVITY: AnyParams;
    STAFF_RECENT_ACTIVITY: AnyParams;
  }
}

export const routes: AreaRoutes = {};
