import { ROUTES } from '@/constants/routes';
import { navigateToRoute } from '@/navigation/core/navigate';
import type { AccountInfo } from '@/state/settings/types';
import { KYC_STAGES } from '../constants';
import type { KycNextStage } from './getKycNextStage';

type Tier = AccountInfo['desired_kyc_tier'];

/** An owner who has not chosen a tier yet counts as heading for the second. */
const isTierOne = (desiredTier: Tier) => Number(desiredTier) === 1;

/** The first tier is the person, the second the business too. */
export const isTierOneDone = ({ kycStage }: KycNextStage): boolean => kycStage === KYC_STAGES.KYC_CAC_STAGE || kycStage === KYC_STAGES.KYC_COMPLETE;

/** Whether something is left to verify for the tier that the owner wants. */
export const isVerificationPending = ({ kycStage }: KycNextStage, desiredTier: Tier): boolean =>
  kycStage !== KYC_STAGES.KYC_COMPLETE && !(isTierOne(desiredTier) && kycStage === KYC_STAGES.KYC_CAC_STAGE);

/** Leads the owner to the next check; before the first one, to what it is all for. */
export function openVerification({ kycLevelZero, kycStage }: KycNextStage, desiredTier: Tier) {
  const isTierOneOpen = kycStage === KYC_STAGES.KYC_BVN_STAGE || kycStage === KYC_STAGES.KYC_NIN_STAGE;
  if (kycLevelZero) navigateToRoute(ROUTES.KYC_PROMPT);
  else navigateToRoute(ROUTES.KYC_VERFICATION_SCREEN, { verificationTier: isTierOne(desiredTier) && isTierOneOpen ? 'tierOne' : 'tierTwo' });
}
