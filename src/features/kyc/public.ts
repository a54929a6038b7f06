/*
 * Gathers what other features may use of this one, so that they need not reach into its folders.
 */
import { lazy } from '@/navigation/core/lazy';

export { useSettlementMatch } from './api/useSettlementMatch';
export { KycVerificationCard } from './cards/KycVerificationCard';
export { ProviderNotice } from './cards/ProviderNotice';
export { openTier, openVerification } from './logic/verification';
export { fetchKycServiceProviderStatus } from './state/actions';
export { getDesiredTier, getReachedTier, getVerificationStage, isVerificationOffered } from './state/selectors';
/**
 * Imported on demand, with the named export wrapped as the default that lazy is given.
 */
export const KycUpdateCard = lazy(async () => ({ default: (await import('./cards/KycUpdateCard')).KycUpdateCard }));
