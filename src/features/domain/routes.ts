import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    DOMAINS: AnyParams;
    DOMAIN_SETUP: AnyParams;
    UPDATE_URL_SUCCESS: AnyParams;
    SEARCH_DOMAIN: AnyParams;
    DOMAIN_CHECKOUT: AnyParams;
    DOMAIN_DETAIL: AnyParams;
    DOMAIN_PROVIDER: AnyParams;
    CONNECT_DOMAIN: AnyParams;
    DNS_RECORDS: AnyParams;
  }
}

export const routes: AreaRoutes = {};
