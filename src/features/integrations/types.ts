export interface IntegrationsState {
  integrations_onboarding_state: number;
  meta: object;
  gmb: { status: string | null; onboardingStatus: number };
  payment_methods: object;
}

declare module '@/state/rootState' {
  interface RootState { integrations: IntegrationsState }
}
