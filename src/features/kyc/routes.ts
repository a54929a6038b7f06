import type { AreaRoutes } from '@/navigation/core/params';

type VerificationTier = 'tierOne' | 'tierTwo';

declare module '@/navigation/core/params' {
  interface RouteParams {
    KYC_VERFICATION_SCREEN: { verificationTier: VerificationTier };
    BVN_VERIFICATION: undefined;
    NIN_VERIFICATION: undefined;
    CAC_VERIFICATION: undefined;
    KYC_PROMPT: { skipTierSelectionScreen?: boolean; verificationTier?: VerificationTier } | undefined;
    PREVIEW_UPDATE_PROFILE: undefined;
    KYC_INFORMATION: undefined;
    SETTLEMENT_LIMIT: undefined;
  }
}

export const routes: AreaRoutes = {};
