export const UI_STATE_FETCHING_DOMAINS_DONE = 'domain/UI_STATE_FETCHING_DOMAINS_DONE';
export const UI_STATE_FETCHING_DOMAINS = 'domain/UI_STATE_FETCHING_DOMAINS';

export const DOMAIN_LIST_PAGINATION_LIMIT = 15;
export const FETCH_DOMAINS_URL = (storeId: number | undefined) => `domain-integration/${storeId}/domains`;
