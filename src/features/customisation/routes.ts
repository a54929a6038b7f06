import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    CUSTOMIZATION_ONBOARDING: AnyParams;
    CUSTOMIZATION: AnyParams;
    CUSTOMIZATION_POPUP: AnyParams;
  }
}

export const routes: AreaRoutes = {};
