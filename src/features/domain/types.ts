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

/** A name that the shop can buy. */
export interface DomainSearchResult {
  domainName: string;
  /** For a year, in naira. */
  price?: number | string | null;
  isAvailable?: boolean;
}

export interface DomainState {
  uiState: string;
  domains: Domain[];
  paymentHistory: object[];
  isDomainLiveModalVisible: boolean;
  /** The name that the home screen announces. */
  liveDomain: string;
}

declare module '@/state/rootState' {
  interface RootState { domain: DomainState }
}
