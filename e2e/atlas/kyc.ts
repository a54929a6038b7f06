/*
 * Both screens need the launching shop and start at the first tier.
 */
import type { Samples } from './samples';

export const samples: Samples = {
  KYC_PROMPT: { params: { skipTierSelectionScreen: true, verificationTier: 'tierOne' }, shop: 'launching' },
  KYC_VERFICATION_SCREEN: { params: { verificationTier: 'tierOne' }, shop: 'launching' },
};
