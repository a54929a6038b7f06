import type { AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    ANALYTICS: undefined;
  }
}

export const routes: AreaRoutes = {};
