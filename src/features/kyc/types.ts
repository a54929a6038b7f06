import type { CAC_INDUSTRY_TYPE } from './constants';

/** What the back end says of the services that verify identities. */
export interface KycProviderStatus {
  kyc_uptime?: boolean | number;
  kyc_display_service_restored_banner?: boolean | number;
}

/** Whether the settlement account is in the name of the verified owner. */
export interface SettlementAccountMatch {
  data?: { match_status?: boolean | number } | null;
  /** For the owner, where it is not. */
  message?: string;
}

export interface CacRequest {
  company_type: (typeof CAC_INDUSTRY_TYPE)[number]['value'];
  company_name: string;
  rc_number: string;
  /** The certificate: its type, ";base64," and its content. */
  document: string;
}

/** The picked file that proves the company's registration, as far as the check needs it. */
export interface Certificate {
  uri: string;
  mime: string;
  /** Photos may have none. */
  filename?: string;
  /** In bytes. */
  size: number;
  base64: string;
}

/** What is missing stays as it is. */
export interface IdentityRequest {
  first_name?: string;
  middle_name?: string | null;
  last_name?: string;
  date_of_birth?: string | null;
  desired_kyc_tier?: number;
}

export interface KycState {
  providerDetails: KycProviderStatus | null;
}

declare module '@/state/rootState' {
  interface RootState {
    kyc: KycState;
  }
}
