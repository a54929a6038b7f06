/*
 * Ties the notifications route to its screen through a dynamic import, and declares that it takes
 * no parameters.
 */
import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    NOTIFICATIONS: undefined;
  }
}

export const routes = { [ROUTES.NOTIFICATIONS]: lazy(() => import('./screen')) } satisfies AreaRoutes;
