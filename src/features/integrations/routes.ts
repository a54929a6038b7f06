import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    'INTEGRATONS_ONBOARDING': AnyParams;
    INTEGRATIONS: AnyParams;
    META_ONBOARDING: AnyParams;
    META_ONBOARDING_STEP1: AnyParams;
    META_ONBOARDING_STEP2: AnyParams;
    META_ERROR: AnyParams;
    META_CONNECTED: AnyParams;
    META_ONBOARDING_SUCCESS: AnyParams;
    GMB_ONBOARDING: AnyParams;
    GMB_OVERVIEW: AnyParams;
    GMB_PENDING_VERIFICATION: AnyParams;
    GMB_VERIFICATION_SUCCESS: AnyParams;
    GMB_STORE_INFORMATION: AnyParams;
    GMB_STORE_LOCATION: AnyParams;
    GMB_CONTACT_INFORMATION: AnyParams;
    GMB_STORE_IMAGES: AnyParams;
  }
}

export const routes: AreaRoutes = {};
