import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

type VerificationTier = 'tierOne' | 'tierTwo';

declare module '@/navigation/core/params' {
  interface RouteParams {
    KYC_VERFICATION_SCREEN: { verificationTier: VerificationTier };
    BVN_VERIFICATION: AnyParams;
    NIN_VERIFICATION: AnyParams;
    CAC_VERIFICATION: AnyParams;
    KYC_PROMPT: { skipTierSelectionScreen?: boolean; verificationTier?: VerificationTier } | undefined;
    PREVIEW_UPDATE_PROFILE: AnyParams;
    KYC_INFORMATION: AnyParams;
    SETTLEMENT_LIMIT: AnyParams;
  }
}

export const routes: AreaRoutes = {};
