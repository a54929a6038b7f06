/*
 * Declares the analytics page's route, which takes no parameters, and imports the page only
 * through `lazy`.
 */
import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    ANALYTICS: undefined;
  }
}

export const routes = { [ROUTES.ANALYTICS]: lazy(() => import('./analytics')) } satisfies AreaRoutes;
