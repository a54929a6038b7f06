/** A domain of the shop as the back end sends it; any field but the id and the name may be missing. */
export interface Domain {
  id: number;
  domain_name: string;
  has_expired?: boolean;
  is_live?: boolean;
  should_renew?: boolean;
  can_manage_dns?: boolean;
  registration_date?: string;
  domain_expires_at?: string;
  next_renewal_date?: string;
}

/** Hears of a domain that was looked up, or why there is none. */
export type DomainCallback = (...outcome: ['success', Domain] | ['error', unknown]) => void;

/** A name that the shop can buy. */
export interface DomainSearchResult {
  domainName: string;
  /** For a year, in naira. */
  price?: number | string | null;
  isAvailable?: boolean;
}

/** Whom a domain is registered for, and who pays. */
export interface DomainPurchaseRequest {
  domain: string;
  first_name: string;
  last_name: string;
  email_address: string;
  billing: { address: string; state: string; city: string; zip_code: string };
}

export interface DnsRecord {
  host_id: string;
  type: string;
  /** The host. */
  name: string;
  /** The value. */
  address: string;
  /** In seconds; it may come as a number. */
  ttl: string | number;
}

export interface DnsRecordRequest {
  type: string;
  address: string;
  host_name: string;
  ttl: string;
}

export interface DomainPayment {
  domain_name: string;
  payment_date?: string;
  amount?: number | string | null;
}

export interface DomainState {
  uiState: string;
  domains: Domain[];
  /** Whether the first page has come since the sign-in: no domains are not the same as none yet. */
  hasDomains: boolean;
  /** Of all domains. Nothing shows it so far: the payments for one are kept with its details. */
  paymentHistory: DomainPayment[];
  isDomainLiveModalVisible: boolean;
  /** The name that the home screen announces. */
  liveDomain: string;
}

declare module '@/state/rootState' {
  interface RootState {
    domain: DomainState;
  }
}
