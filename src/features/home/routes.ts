import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    HOME: AnyParams;
    HOME_TAB: AnyParams;
  }
}

export const routes: AreaRoutes = {};
