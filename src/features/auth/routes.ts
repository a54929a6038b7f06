import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    AUTH: AnyParams;
    ONBOARDING: AnyParams;
    LOGIN: AnyParams;
    REGISTER: AnyParams;
    FORGOT_PASSWORD: AnyParams;
    VERIFY_STAFF: AnyParams;
    DELETE_ACCOUNT_SUCCESS: AnyParams;
    CHANGE_EMAIL_ADDRESS: AnyParams;
  }
}

export const routes: AreaRoutes = {};
