import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    KYC_VERFICATION_SCREEN: AnyParams;
    BVN_VERIFICATION: AnyParams;
    NIN_VERIFICATION: AnyParams;
    CAC_VERIFICATION: AnyParams;
    KYC_PROMPT: AnyParams;
    PREVIEW_UPDATE_PROFILE: AnyParams;
    KYC_INFORMATION: AnyParams;
    SETTLEMENT_LIMIT: AnyParams;
  }
}

export const routes: AreaRoutes = {};
