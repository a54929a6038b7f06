export interface IntegrationsState {
  integrations_onboarding_state: number;
  meta: { scopes?: string[]; page_access_token?: string; [other: string]: unknown };
  gmb: { status: string | null; onboardingStatus: number };
  payment_methods: object;
}

declare module '@/state/rootState' {
  interface RootState { integrations: IntegrationsState }
}
