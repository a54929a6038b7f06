/*
 * Ties the KYC route names to pages that are loaded by dynamic import, and adds the parameters of
 * these routes to the navigation's shared `RouteParams` by declaration merging.
 */
import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';

type VerificationTier = 'tierOne' | 'tierTwo';

declare module '@/navigation/core/params' {
  interface RouteParams {
    KYC_VERFICATION_SCREEN: { verificationTier: VerificationTier };
    BVN_VERIFICATION: undefined;
    NIN_VERIFICATION: undefined;
    CAC_VERIFICATION: undefined;
    /**
     * The whole object may be left out, and so may either field; the stepper's route above can't
     * be opened without its tier.
     */
    KYC_PROMPT: { skipTierSelectionScreen?: boolean; verificationTier?: VerificationTier } | undefined;
    PREVIEW_UPDATE_PROFILE: undefined;
    KYC_INFORMATION: undefined;
    SETTLEMENT_LIMIT: undefined;
  }
}

/**
 * `satisfies` checks the map against `AreaRoutes` but keeps the exact keys in its type.
 */
export const routes = {
  [ROUTES.KYC_PROMPT]: lazy(() => import('./prompt')),
  [ROUTES.KYC_INFORMATION]: lazy(() => import('./tiers')),
  [ROUTES.SETTLEMENT_LIMIT]: lazy(() => import('./limits')),
  [ROUTES.KYC_VERFICATION_SCREEN]: lazy(() => import('./stepper')),
  [ROUTES.BVN_VERIFICATION]: lazy(() => import('./identity/bvnScreen')),
  [ROUTES.NIN_VERIFICATION]: lazy(() => import('./identity/ninScreen')),
  [ROUTES.CAC_VERIFICATION]: lazy(() => import('./cac')),
  [ROUTES.PREVIEW_UPDATE_PROFILE]: lazy(() => import('./prompt/PreviewndUpdateProfile')),
} satisfies AreaRoutes;
