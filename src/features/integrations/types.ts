/** The back end's record of the shop's connection with Meta; empty or null while there is none. */
export interface MetaIntegration {
  id?: number | string;
  store_id?: number;
  page_id?: string;
  /** Opens the page's messages to whoever has it: it is never shown, and kept in secure storage only. */
  page_access_token?: string;
  igid?: string;
  /** The permissions that the merchant granted. */
  scopes?: string[];
}

export interface IntegrationsState {
  integrations_onboarding_state: number;
  meta: MetaIntegration | null;
  gmb: { status: string | null; onboardingStatus: number };
  payment_methods: { paystack?: boolean; bank_transfer?: boolean };
}

declare module '@/state/rootState' {
  interface RootState { integrations: IntegrationsState }
}
