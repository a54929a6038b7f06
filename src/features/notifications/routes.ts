import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    NOTIFICATIONS: AnyParams;
  }
}

export const routes: AreaRoutes = {};
