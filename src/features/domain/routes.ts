import type { AreaRoutes } from '@/navigation/core/params';
import type { Domain, DomainSearchResult } from './types';

declare module '@/navigation/core/params' {
  interface RouteParams {
    DOMAINS: undefined;
    DOMAIN_SETUP: undefined;
    UPDATE_URL_SUCCESS: undefined;
    SEARCH_DOMAIN: undefined;
    DOMAIN_CHECKOUT: { domain: DomainSearchResult };
    DOMAIN_DETAIL: { domain: Domain };
    DOMAIN_PROVIDER: undefined;
    /** The name as it was typed. */
    CONNECT_DOMAIN: { domain: string };
    /** The name with "www." in front. */
    DNS_RECORDS: { domain: string };
  }
}

export const routes: AreaRoutes = {};
