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

/** How customers may pay online. What the back end hasn't told yet is missing. */
export interface IntegrationPaymentMethods {
  paystack?: boolean;
  bank_transfer?: boolean;
}

/** Only this device knows of it. */
export interface GMBIntegrationState {
  status: string | null;
  /** 1 once the introduction was passed. */
  onboardingStatus: number;
  accounts?: object[];
}

export interface IntegrationsState {
  /** 1 once the merchant has passed the introduction to the connected apps. */
  integrations_onboarding_state: number;
  meta: MetaIntegration | null;
  gmb: GMBIntegrationState;
  payment_methods: IntegrationPaymentMethods;
}

declare module '@/state/rootState' {
  interface RootState {
    integrations: IntegrationsState;
  }
}
