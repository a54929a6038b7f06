/*
 * Turns the verification stage and the desired tier from the store into a title and a destination.
 * Both come from the same two values, so the text and the tap follow the same state.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { IdentityCard } from '@/assets/pictures/IdentityCard';
import { GradientCard } from '@/components/display/GradientCard';
import { useAppSelector } from '@/state/rootState';
import { openVerification, reachedTier } from '../logic/verification';
import { getDesiredTier, getVerificationStage } from '../state/selectors';

/** For the home page: names what the owner verifies next, and leads there. */
export function KycUpdateCard({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const stage = useAppSelector(getVerificationStage);
  const desiredTier = useAppSelector(getDesiredTier);
  // A reached tier goes before the desired one. With none reached, a desired tier of 2 gives
  // "Complete your Tier 2 Verification", and a missing one or 0 counts as 1. `kycLevelZero`
  // overrides this title below.
  const title = reachedTier(stage) > 0 ? 'Upgrade your KYC to Tier 2' : `Complete your Tier ${desiredTier || 1} Verification`;
  return (
    <GradientCard
      title={stage.kycLevelZero ? 'Complete your KYC Registration' : title}
      description="Submit your NIN, BVN, and CAC"
      action="Tap to get started"
      picture={<IdentityCard />}
      handlePress={() => openVerification(stage, desiredTier)}
      containerStyle={containerStyle}
    />
  );
}
