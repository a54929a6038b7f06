/*
 * Ties three route names to screens that are imported only when needed, and adds the parameters of
 * these routes to the app-wide types, so that a wrong parameter doesn't compile.
 */
import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    CUSTOMIZATION_ONBOARDING: undefined;
    /** `launch_website_task`: the website goes online with what is saved. */
    CUSTOMIZATION: { launch_website_task?: boolean } | undefined;
    CUSTOMIZATION_POPUP: undefined;
  }
}

export const routes = {
  [ROUTES.CUSTOMIZATION_ONBOARDING]: lazy(() => import('./onboarding')),
  [ROUTES.CUSTOMIZATION]: lazy(() => import('./screen')),
  [ROUTES.CUSTOMIZATION_POPUP]: lazy(() => import('./popup')),
} satisfies AreaRoutes;
