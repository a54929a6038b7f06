import { navigateToRoute } from '@/navigation/core/navigate';
import { KYC_STAGES } from '../constants';
import type { KycNextStage } from './getKycNextStage';

/** The first tier is the person, the second the business too; 0 before. */
export const reachedTier = ({ kycStage }: KycNextStage): 0 | 1 | 2 =>
  kycStage === KYC_STAGES.KYC_COMPLETE ? 2 : kycStage === KYC_STAGES.KYC_CAC_STAGE ? 1 : 0;

/** An owner who has not chosen a tier yet counts as heading for the second. */
const wantedTier = (desiredTier: number) => (desiredTier === 1 ? 1 : 2);

/** Whether something is left to verify for the tier that the owner wants. */
export const isVerificationPending = (stage: KycNextStage, desiredTier: number): boolean => reachedTier(stage) < wantedTier(desiredTier);

/** Opens the checks of a tier. */
export const openTier = (tier: 1 | 2) => navigateToRoute('KYC_VERFICATION_SCREEN', { verificationTier: tier === 1 ? 'tierOne' : 'tierTwo' });

/** Leads the owner to the next check; before the first one, to what it is all for. */
export function openVerification(stage: KycNextStage, desiredTier: number) {
  if (stage.kycLevelZero) navigateToRoute('KYC_PROMPT');
  else openTier(reachedTier(stage) === 0 ? wantedTier(desiredTier) : 2);
}
