/*
 * Describes the two tiers as data for the limits screen, with buttons and marks computed from the
 * tier reached. At 0 both cards offer an upgrade and neither is active, at 1 the second alone
 * offers one, and at 2 none does.
 */
import type { KycNextStage } from './getKycNextStage';
import { reachedTier } from './verification';

/** What the tiers allow an owner who has come this far, and what leads on. */
export function tierCards(stage: KycNextStage) {
  const reached = reachedTier(stage);
  return [
    {
      tier: 1,
      tierTitle: 'Tier 1',
      verificationTier: 'tierOne',
      recievingLimit: 'Unlimited',
      settlementLimit: 'Unlimited',
      bankAccount: 'Personal',
      showUpgradeBtn: reached < 1,
      active: reached === 1,
      btnText: stage.kycLevelZero ? 'Upgrade to tier 1' : 'Complete tier 1 verification',
      limitInfo: 'Verify your BVN and NIN',
    },
    {
      tier: 2,
      tierTitle: 'Tier 2',
      verificationTier: 'tierTwo',
      recievingLimit: 'Unlimited',
      settlementLimit: 'Unlimited',
      bankAccount: 'Business/Personal',
      showUpgradeBtn: reached < 2,
      active: reached === 2,
      btnText: 'Upgrade to tier 2',
      limitInfo: reached >= 1 ? 'Verify your CAC document to upgrade to tier 2' : 'Verify your BVN, NIN and CAC',
    },
  ] as const;
}
/**
 * The const assertion above keeps verificationTier as 'tierOne' | 'tierTwo' instead of string,
 * which is what the route parameters are checked against.
 */
export type TierCard = ReturnType<typeof tierCards>[number];

const toBePaid =
  'Due to recent regulatory requirements from the Central Bank of Nigeria, all Zavlo Users are required to verify their identity before receiving settlement.';
/**
 * Keyed by stage and not by tier, and the Record type refuses to compile while a stage lacks its
 * message.
 */
export const stageMessages: Record<KycNextStage['kycStage'], string> = {
  KYC_BVN_STAGE: toBePaid,
  KYC_NIN_STAGE: toBePaid,
  KYC_CAC_STAGE: 'You can upgrade to tier 2 to receive settlement in your business bank account.',
  KYC_COMPLETE: 'Congratulations! You’re on the highest KYC Tier.',
};
