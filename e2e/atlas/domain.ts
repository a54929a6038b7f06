/*
 * Feeds the domain screens, which take “domain” in different shapes.
 */
import type { Samples } from './samples';

const domain = {
  id: 31,
  domain_name: 'adunnifabrics.ng',
  is_live: true,
  should_renew: true,
  can_manage_dns: true,
  registration_date: '2026-06-15 10:00:00',
  domain_expires_at: '2027-06-15 10:00:00',
  next_renewal_date: '2027-06-22 10:00:00',
};

/**
 * The details take a whole record with names in snake case, the checkout a search result with
 * domainName, and the other two a plain text.
 */
export const samples: Samples = {
  DOMAIN_DETAIL: { params: { domain } },
  DOMAIN_CHECKOUT: { params: { domain: { domainName: 'adunni-lace.ng', price: '15000.00', isAvailable: true } } },
  CONNECT_DOMAIN: { params: { domain: 'adunni.com' } },
  DNS_RECORDS: { params: { domain: 'www.adunni.com' } },
};
