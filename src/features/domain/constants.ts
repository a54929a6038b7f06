export const UI_STATE_FETCHING_DOMAINS = 'domain/UI_STATE_FETCHING_DOMAINS';
export const UI_STATE_FETCHING_DOMAINS_DONE = 'domain/UI_STATE_FETCHING_DOMAINS_DONE';

export const DOMAIN_LIST_PAGINATION_LIMIT = 15;
export const DEFAULT_DOMAIN_SPAN = '1 Year';
/** The kinds of DNS record that can be added. */
export const typeForSelect = ['AAAA', 'ALIAS', 'CAA', 'MX', 'TXT'].map((type) => ({ value: type, label: type }));

/** These begin with the store's id or with the domain's: only what follows tells them apart. */
type Id = number;
export const FETCH_DOMAINS_URL = (storeId: Id) => `domain-integration/${storeId}/domains`;
export const SEARCH_DOMAIN_URL = (storeId: Id) => `domain-integration/${storeId}/lookUp`;
export const INITIATE_DOMAIN_PAYMENT_URL = (storeId: Id) => `domain-integration/${storeId}/initiate_payment`;
export const DOMAINS_PAYMENTS_URL = (storeId: Id) => `domain-integration/${storeId}/payment_list`;
export const UPDATE_STORE_URL = (storeId: Id, domainId: Id) => `domain-integration/${storeId}/${domainId}/updateStoreUrl`;
/** For the free address that every shop has. Nothing asks for it so far. */
export const EDIT_FREE_STORE_URL = (storeId: Id) => `domain-integration/${storeId}/editStoreFreeUrl`;
export const INTEGRATE_EXISTING_DOMAIN_URL = () => 'domain-integration/integrateExistingDomain';

export const FETCH_DOMAIN_INFO_URL = (domainId: Id) => `domain-integration/${domainId}/info`;
export const RENEW_DOMAIN_URL = (domainId: Id) => `domain-integration/${domainId}/initiate_renew`;
/** For a domain that has expired. Nothing asks for it so far. */
export const REACTIVATE_DOMAIN_URL = (domainId: Id) => `domain-integration/${domainId}/initiate_reactivate`;
export const FETCH_DOMAIN_RECORDS_URL = (domainId: Id) => `domain-integration/${domainId}/getDNSRecords`;
export const ADD_DOMAIN_RECORDS_URL = (domainId: Id) => `domain-integration/${domainId}/addDNSRecord`;
export const EDIT_DOMAIN_RECORDS_URL = (domainId: Id) => `domain-integration/${domainId}/modifyDNSRecord`;
export const DELETE_DOMAIN_RECORDS_URL = (domainId: Id) => `domain-integration/${domainId}/deleteDNSRecord`;
