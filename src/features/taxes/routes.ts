import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { SCREEN_ADD_TAX_TYPE, SCREEN_EDIT_TAX_TYPE } from './constants';

declare module '@/navigation/core/params' {
  interface RouteParams {
    TAX_TYPES: undefined;
    /** Without parameters it adds one. */
    TAX_TYPE: { action: typeof SCREEN_ADD_TAX_TYPE | typeof SCREEN_EDIT_TAX_TYPE; id?: number } | undefined;
  }
}

export const routes = {
  [ROUTES.TAX_TYPES]: lazy(() => import('./list')),
  [ROUTES.TAX_TYPE]: lazy(() => import('./form')),
} satisfies AreaRoutes;
