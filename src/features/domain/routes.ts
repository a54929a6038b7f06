/*
 * Ties the domain screens to the app's navigation: the types say what each route must be given,
 * the table says which component it shows.
 */
import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { Domain, DomainSearchResult } from './types';

/**
 * Merges into the shared RouteParams interface. A route marked undefined takes no parameters.
 */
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

/**
 * Each import sits in a function, so reading this table loads no screen. `satisfies` checks the
 * table but keeps its exact keys in the type.
 */
export const routes = {
  [ROUTES.DOMAINS]: lazy(() => import('./list')),
  [ROUTES.DOMAIN_SETUP]: lazy(() => import('./setup')),
  [ROUTES.UPDATE_URL_SUCCESS]: lazy(() => import('./published')),
  [ROUTES.SEARCH_DOMAIN]: lazy(() => import('./search')),
  [ROUTES.DOMAIN_CHECKOUT]: lazy(() => import('./checkout')),
  [ROUTES.DOMAIN_DETAIL]: lazy(() => import('./detail')),
  [ROUTES.DOMAIN_PROVIDER]: lazy(() => import('./connect/DomainProvider')),
  [ROUTES.CONNECT_DOMAIN]: lazy(() => import('./connect/ConnectDomain')),
  [ROUTES.DNS_RECORDS]: lazy(() => import('./connect/DnsRecords')),
} satisfies AreaRoutes;
