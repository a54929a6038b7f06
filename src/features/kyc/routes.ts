import { lazy } from '@/navigation/core/lazy';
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

export const routes: AreaRoutes = {
  KYC_PROMPT: lazy(() => import('./prompt')),
  KYC_INFORMATION: lazy(() => import('./tiers')),
  SETTLEMENT_LIMIT: lazy(() => import('./limits')),
  KYC_VERFICATION_SCREEN: lazy(() => import('./stepper')),
  BVN_VERIFICATION: lazy(() => import('./identity/bvnScreen')),
  NIN_VERIFICATION: lazy(() => import('./identity/ninScreen')),
  CAC_VERIFICATION: lazy(() => import('./cac')),
  PREVIEW_UPDATE_PROFILE: lazy(() => import('./prompt/PreviewndUpdateProfile')),
};
