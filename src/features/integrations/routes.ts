/*
 * Ties the names of the integration screens to their components and tells the navigation which
 * params each one takes. The declaration adds this area's names to the shared RouteParams, and the
 * routes object supplies the screens under keys from ROUTES. A new screen needs an entry in both.
 */
import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';

/** `isFirstSignIn`: connected on a merchant's first steps, to go on to the main tabs. */
type ConnectionStart = { isFirstSignIn?: boolean } | undefined;

/**
 * Interfaces of one name merge in TypeScript, so this adds to RouteParams and leaves in place what
 * is declared for it elsewhere.
 */
declare module '@/navigation/core/params' {
  interface RouteParams {
    INTEGRATONS_ONBOARDING: undefined;
    INTEGRATIONS: undefined;
    META_ONBOARDING: ConnectionStart;
    META_ONBOARDING_STEP1: ConnectionStart;
    META_ONBOARDING_STEP2: ConnectionStart;
    /**
     * The error page takes the start too, or Try Again would forget the first steps.
     */
    META_ERROR: ConnectionStart;
    /**
     * Needs no flag: useMetaConnection has chosen between this page and META_ONBOARDING_SUCCESS
     * before it navigates.
     */
    META_CONNECTED: undefined;
    META_ONBOARDING_SUCCESS: undefined;
    GMB_ONBOARDING: undefined;
    GMB_OVERVIEW: undefined;
    GMB_PENDING_VERIFICATION: undefined;
    GMB_VERIFICATION_SUCCESS: undefined;
    GMB_STORE_INFORMATION: undefined;
    GMB_STORE_LOCATION: undefined;
    GMB_CONTACT_INFORMATION: undefined;
    GMB_STORE_IMAGES: undefined;
  }
}

/**
 * Each import sits in a function, so building this object loads no screen. satisfies checks the
 * entries against AreaRoutes while the object keeps its own, narrower type.
 */
export const routes = {
  [ROUTES.INTEGRATIONS_ONBOARDING]: lazy(() => import('./hub/IntegrationsOnboarding')),
  [ROUTES.INTEGRATIONS]: lazy(() => import('./hub')),
  [ROUTES.META_ONBOARDING]: lazy(() => import('./meta/MetaOnboarding')),
  [ROUTES.META_ONBOARDING_STEP1]: lazy(() => import('./meta/MetaOnboardingStep1')),
  [ROUTES.META_ONBOARDING_STEP2]: lazy(() => import('./meta/MetaOnboardingStep2')),
  [ROUTES.META_ERROR]: lazy(() => import('./meta/MetaError')),
  [ROUTES.META_CONNECTED]: lazy(() => import('./meta/MetaConnected')),
  [ROUTES.META_ONBOARDING_SUCCESS]: lazy(() => import('./meta/OnboardingMetaSuccess')),
  [ROUTES.GMB_ONBOARDING]: lazy(() => import('./google/GMBOnboarding')),
  [ROUTES.GMB_OVERVIEW]: lazy(() => import('./google/GMBOverview')),
  [ROUTES.GMB_PENDING_VERIFICATION]: lazy(() => import('./google/GMBPendingVerification')),
  [ROUTES.GMB_VERIFICATION_SUCCESS]: lazy(() => import('./google/GMBVerificationSuccess')),
  [ROUTES.GMB_STORE_INFORMATION]: lazy(() => import('./google/steps/GMBStoreInformation')),
  [ROUTES.GMB_STORE_LOCATION]: lazy(() => import('./google/steps/GMBStoreLocation')),
  [ROUTES.GMB_CONTACT_INFORMATION]: lazy(() => import('./google/steps/GMBContactInformation')),
  [ROUTES.GMB_STORE_IMAGES]: lazy(() => import('./google/steps/GMBStoreImages')),
} satisfies AreaRoutes;
