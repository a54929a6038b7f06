import type { AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    REFERRAL_DASHBOARD: undefined;
    REFERRAL_HISTORY: undefined;
  }
}

export const routes: AreaRoutes = {};
