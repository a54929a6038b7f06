import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    HOME: undefined;
    HOME_TAB: undefined;
  }
}

export const routes = { [ROUTES.HOME]: lazy(() => import('./screen')) } satisfies AreaRoutes;
