import type { Page } from '@/services/usePagedQuery';

export interface CustomerAddress {
  type: 'BILLING' | 'SHIPPING';
  /** 1 for the billing address, 0 for the shipping address. */
  default: number;
  /** By its name. */
  country?: string | null;
  first_name?: string | null;
  last_name?: string | null;
  street?: string | null;
  city?: string | null;
  state?: string | null;
  zip?: string | null;
  phone?: string | null;
  email?: string | null;
  alternative_phone?: string | null;
  /** Always empty, in the addresses of a new customer. */
  name?: string;
}

/** A customer as the back end sends it; any field but the id may be missing. */
export interface CustomerRecord {
  id: number;
  /** Where it is empty, the two parts stand for it. */
  name?: string | null;
  first_name?: string | null;
  last_name?: string | null;
  email?: string | null;
  /** What the back end found when it tried the address; missing counts as false. */
  email_valid?: boolean;
  phone?: string | null;
  phone_valid?: boolean;
  alternative_phone?: string | null;
  /** Without the "@". */
  handle?: string | null;
  notes?: string | null;
  /** Not shown anywhere, but found by a search. */
  description?: string | null;
  avatar?: string | null;
  address?: { country?: string | null } | null;
  /** Billing first, shipping second. */
  addresses?: CustomerAddress[] | null;
  billing_address?: CustomerAddress | null;
  shipping_address?: CustomerAddress | null;
  customer_social_credentials?: { provider: string; provider_id: string }[] | null;
  created_at?: string;
}

/** What the customer form saves. */
export interface CustomerRequest {
  name: string | null;
  /** Missing instead of empty. */
  email?: string;
  phone: string;
  handle: string;
  notes: string;
  /** Missing while none has any content. */
  addresses?: CustomerAddress[];
  /** These three link a customer that comes from a conversation with its user. */
  provider?: string;
  provider_id?: string;
  avatar?: string;
}

export interface CustomerGroup {
  id: number;
  name: string;
  customers_count?: number;
  /** Only in the answer for one group: a page of its members. */
  customers?: Page<CustomerRecord>;
}

/** What is sent to make a group. */
export interface NewCustomerGroup {
  name: string;
  /** The ids of its members. */
  customers: number[];
}

/** The customers whom no message can reach, by what is wrong with them. */
export interface InvalidContactsSummary {
  invalidEmails: Page<CustomerRecord>;
  invalidPhones: Page<CustomerRecord>;
  invalidEmailsCount: number;
  invalidPhonesCount: number;
}

export interface CustomersPage {
  customers: Page<CustomerRecord>;
  /** Only when the request asks for it by `withCampaignParams`. */
  campaignParams?: InvalidContactsSummary;
}

export interface CustomerGroupsPage {
  groups: Page<CustomerGroup>;
  /** Groups that every shop has. */
  default?: CustomerGroup[];
}

/** What a conversation knows of the person whom it adds as a customer. */
export interface CustomerFormProps {
  customInitialFormValues?: Partial<Omit<CustomerRequest, 'addresses'>>;
  /** Opens "More Details" from the start. */
  shouldExpandContactDetails?: boolean;
}

export interface CustomersState {
  /** The newest ones by id; null until they were first fetched. */
  customers: Record<string, CustomerRecord> | null;
}

declare module '@/state/rootState' {
  interface RootState {
    customers: CustomersState;
  }
}
