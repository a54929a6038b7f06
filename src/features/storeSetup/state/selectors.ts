import type { RootState } from '@/state/rootState';

/** Nothing uses it so far. */
export const getStoreSetupReason = (state: RootState) => state.storeSetup.reason;
/** With the wrapper that it is kept in. */
export const getOboardingSetupData = (state: RootState) => state.storeSetup.onboarding_basic_data;
