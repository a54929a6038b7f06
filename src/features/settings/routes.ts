import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';

/** `onboarding_completion_task`: opened on the way to the website's launch, to return to its checklist. */
interface LaunchTask {
  onboarding_completion_task?: boolean;
}

declare module '@/navigation/core/params' {
  interface RouteParams {
    STORE_SETUP: undefined;
    /** `isFirstSignIn` comes from a merchant's first steps; nothing depends on it. */
    STORE_INFORMATION: (LaunchTask & { isFirstSignIn?: boolean }) | undefined;
    BANK_INFORMATION: LaunchTask | undefined;
    BANK_INFORMATION_SUMARRY: undefined;
    /** What the back end says is wrong with the account; it may have said nothing. */
    BANK_ACCOUNT_ATTENTION: { message: string | undefined };
    STORE_MAINTENANCE: undefined;
    PROFILE: undefined;
    CHANGE_PASSWORD: undefined;
    ' DELETE_ACCOUNT': undefined;
  }
}

export const routes = {
  [ROUTES.STORE_SETUP]: lazy(() => import('./yourStore')),
  [ROUTES.STORE_INFORMATION]: lazy(() => import('./store')),
  [ROUTES.BANK_INFORMATION]: lazy(() => import('./bank')),
  [ROUTES.BANK_INFORMATION_SUMARRY]: lazy(() => import('./bank/summary')),
  [ROUTES.BANK_ACCOUNT_ATTENTION]: lazy(() => import('./bank/attention')),
  [ROUTES.STORE_MAINTENANCE]: lazy(() => import('./maintenance')),
  [ROUTES.PROFILE]: lazy(() => import('./profile')),
  [ROUTES.CHANGE_PASSWORD]: lazy(() => import('./password')),
  [ROUTES.DELETE_ACCOUNT]: lazy(() => import('./deletion')),
} satisfies AreaRoutes;
