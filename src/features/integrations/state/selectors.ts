import type { RootState } from '@/state/rootState';
import { hasAllRequiredMetaScopes } from '../logic/hasAllRequiredMetaScopes';

/** Empty or null while the shop's page is not connected. */
export const getMetaIntegrations = (state: RootState) => state.integrations.meta;
/** Whether the shop's page is connected, and the app may do there all that it needs. */
export const isMetaConnected = (state: RootState) => hasAllRequiredMetaScopes(state.integrations.meta?.scopes);
export const getGMBStatus = (state: RootState) => state.integrations.gmb.status;
export const getGMBOnboardingStatus = (state: RootState) => state.integrations.gmb.onboardingStatus;
