import type { RootState } from '@/state/rootState';

/** Empty or null while the shop's page is not connected. */
export const getMetaIntegrations = (state: RootState) => state.integrations.meta;
export const getGMBStatus = (state: RootState) => state.integrations.gmb.status;
export const getGMBOnboardingStatus = (state: RootState) => state.integrations.gmb.onboardingStatus;
