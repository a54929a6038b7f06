/*
 * Ties the two referral routes to their screens, each behind a dynamic import of its own.
 */
import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';

/**
 * Merges both names into the app's route types; undefined means that a route takes no parameters.
 */
declare module '@/navigation/core/params' {
  interface RouteParams {
    REFERRAL_DASHBOARD: undefined;
    REFERRAL_HISTORY: undefined;
  }
}

export const routes = {
  [ROUTES.REFERRAL_DASHBOARD]: lazy(() => import('./dashboard')),
  [ROUTES.REFERRAL_HISTORY]: lazy(() => import('./history')),
} satisfies AreaRoutes;
