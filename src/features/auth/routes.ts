import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    AUTH: undefined;
    ONBOARDING: undefined;
    LOGIN: { isFirstLaunch?: boolean } | undefined;
    /** `step`: the one to begin with, as a link names it. */
    REGISTER: { step?: string } | undefined;
    FORGOT_PASSWORD: undefined;
    /** The parameters of the link that was sent to the member of staff. */
    VERIFY_STAFF: { action: string; email: string; store: string; token: string };
    DELETE_ACCOUNT_SUCCESS: undefined;
    CHANGE_EMAIL_ADDRESS: undefined;
  }
}

export const routes = {
  [ROUTES.AUTH]: lazy(() => import('./AuthStack')),
  [ROUTES.VERIFY_STAFF]: lazy(() => import('./verifyStaff')),
  [ROUTES.DELETE_ACCOUNT_SUCCESS]: lazy(() => import('./deactivated')),
  [ROUTES.CHANGE_EMAIL_ADDRESS]: lazy(() => import('./changeEmail')),
} satisfies AreaRoutes;
