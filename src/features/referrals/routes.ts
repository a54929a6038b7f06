import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    REFERRAL_DASHBOARD: AnyParams;
    REFERRAL_HISTORY: AnyParams;
  }
}

export const routes: AreaRoutes = {};
