import { createSelector } from 'reselect';
import type { RootState } from '@/state/rootState';
import { getAccountDetails, getStoreDetails } from '@/state/settings/selectors';
import { flagOf } from '@/utils/answer';
import { getKycNextStage } from '../logic/getKycNextStage';
import { isVerificationPending, reachedTier } from '../logic/verification';

export const getKycProvidersStatusDetails = (state: RootState) => state.kyc.providerDetails;

/** What there is to say of the services that verify identities; nothing while they just work, or are not known yet. */
export function getProviderNotice(state: RootState): 'down' | 'restored' | undefined {
  const status = getKycProvidersStatusDetails(state);
  if (!status) return undefined;
  if (!flagOf(status.kyc_uptime)) return 'down';
  return flagOf(status.kyc_display_service_restored_banner) ? 'restored' : undefined;
}

/** The tier that the owner is heading for; 0 before one was chosen. */
export const getDesiredTier = (state: RootState): number => Number(getAccountDetails(state).desired_kyc_tier) || 0;

/** How far the signed-in owner's identity is verified. */
export const getVerificationStage = createSelector(
  [
    (state: RootState) => getAccountDetails(state).bvn_verified_at,
    (state: RootState) => getAccountDetails(state).nin_verified_at,
    (state: RootState) => getStoreDetails(state).cac,
    getDesiredTier,
  ],
  (bvn, nin, cac, desiredTier) => getKycNextStage(bvn, nin, cac, desiredTier || 1),
);
export const getReachedTier = (state: RootState) => reachedTier(getVerificationStage(state));

/** Whether the owner is invited to verify more. Before the shop is ready there is nothing to be paid out. */
export const isVerificationOffered = (state: RootState): boolean => {
  const account = getAccountDetails(state);
  const store = getStoreDetails(state);
  return (
    Boolean(account.id && store.id && store.meta?.onBoard?.completed) &&
    !state.auth.permissions &&
    isVerificationPending(getVerificationStage(state), getDesiredTier(state))
  );
};
