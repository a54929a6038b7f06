import type { RootState } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';

/** The shop's code as it is written everywhere; empty while it has none. */
export const getReferralCode = (state: RootState): string => (getStoreDetails(state).referral_code ?? '').toUpperCase();
