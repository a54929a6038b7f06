/*
 * Turns the records of the three checks into one stage object: what is done, how much of it, and
 * what to offer next. Just the truthiness of a record counts, so null and undefined mean not done.
 */
import { KYC_STAGES } from '../constants';

type Result = unknown;

interface Next {
  /**
   * The KYC_STAGES constants are assigned to this key type, so the value of each one used here
   * must equal its own key.
   */
  kycStage: keyof typeof KYC_STAGES;
  kycTitle: string;
  kycDescription: string;
}

export interface KycNextStage extends Next {
  number_of_steps_completed: number;
  hasDoneBvnVerification: boolean;
  hasDoneNinVerification: boolean;
  hasDoneCacVerification: boolean;
  /** None of the three is done. */
  kycLevelZero: boolean;
}

/**
 * Finds the first gap in the fixed order BVN, NIN, CAC. With NIN and CAC done but no BVN, the
 * stage is still KYC_BVN_STAGE, although two steps are completed.
 */
function nextOf(hasBvn: boolean, hasNin: boolean, hasCac: boolean, desiredTier: number | string): Next {
  if (!hasBvn) {
    return hasNin || hasCac
      ? { kycStage: KYC_STAGES.KYC_BVN_STAGE, kycTitle: 'BVN verification', kycDescription: 'Click to complete your BVN verification' }
      : {
          kycStage: KYC_STAGES.KYC_BVN_STAGE,
          kycTitle: 'Verify your identity to get paid',
          kycDescription: "We're are required to verify your identity in order to pay all your pending settlement",
        };
  }
  if (!hasNin) {
    return { kycStage: KYC_STAGES.KYC_NIN_STAGE, kycTitle: 'NIN verification', kycDescription: `Click to complete your tier ${desiredTier} verification` };
  }
  return hasCac
    ? { kycStage: KYC_STAGES.KYC_COMPLETE, kycTitle: '', kycDescription: '' }
    : { kycStage: KYC_STAGES.KYC_CAC_STAGE, kycTitle: 'Upgrade to tier 2', kycDescription: 'Upload CAC to complete your tier 2 verification' };
}

/** How far the owner's identity is verified, from the records of the three checks, and what to say of the next one. */
export function getKycNextStage(bvn_verified_at: Result, nin_verified_at: Result, cac: Result, desiredTier: number | string = 1): KycNextStage {
  // The cast restores the length that map loses in its type; without it the array could not be
  // spread into nextOf.
  const done = [bvn_verified_at, nin_verified_at, cac].map(Boolean) as [boolean, boolean, boolean];
  const number_of_steps_completed = done.filter(Boolean).length;
  const [hasDoneBvnVerification, hasDoneNinVerification, hasDoneCacVerification] = done;
  return {
    number_of_steps_completed,
    hasDoneBvnVerification,
    hasDoneNinVerification,
    hasDoneCacVerification,
    kycLevelZero: number_of_steps_completed === 0,
    ...nextOf(...done, desiredTier),
  };
}
