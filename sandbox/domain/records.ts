/*
 * Keeps the domains of each shop with their payments and DNS records, and holds the steps for
 * adding and renewing a domain. Both steps change the domain and may enter a payment with it.
 * Whether a domain is due or expired is stored when the row is made, not worked out at reading, so
 * renewing has to reset those marks along with the dates.
 */
import type { DnsRecord, Domain, DomainPayment, DomainSearchResult } from '@/features/domain/types';
import { daysAgo, now, stamp } from '../data/values';
import { isSmall } from '../orders/data';
import { Table } from '../table';
import { perShop, type Shop } from '../world';

/**
 * In days. A domain aged 350 is past 365 - 30 = 335 and so is due; it expires in 15 days, and its
 * renewal date is 7 days before that.
 */
const YEAR = 365;
/** One that was registered so many days ago, for a year. */
const domain = (domain_name: string, age: number, more: Partial<Domain> = {}): Omit<Domain, 'id'> => ({
  domain_name,
  has_expired: age > YEAR,
  is_live: true,
  should_renew: age > YEAR - 30,
  can_manage_dns: true,
  registration_date: stamp(daysAgo(age)),
  domain_expires_at: stamp(daysAgo(age - YEAR)),
  next_renewal_date: stamp(daysAgo(age - YEAR + 7)),
  ...more,
});

/** Every shop's domains have ids of their own. */
export const domainsOf = perShop(
  (shop) =>
    new Table<Domain>(
      isSmall(shop.size.orders)
        ? []
        : [
            { id: 31, ...domain('adunnifabrics.ng', 200) },
            { id: 32, ...domain('adunni-aso-oke-and-lace.com.ng', 350) },
            { id: 33, ...domain('adunnibridal.com', 1, { is_live: false, can_manage_dns: false }) },
          ],
    ),
);

/**
 * Filled from the domains, with the day of registration as the day of payment. The "!" holds
 * because domain() sets that date.
 */
export const paymentsOf = perShop(
  (shop) =>
    new Table<DomainPayment & { id: number }>(
      domainsOf(shop)
        .list()
        .map(({ id, domain_name, registration_date }) => ({ id, domain_name, payment_date: registration_date!, amount: '15000.00' })),
    ),
);

/**
 * The ttl is text in one sample and a number in the other, so readers have to cope with both.
 */
export const dnsOf = perShop(
  (shop) =>
    new Table<Omit<DnsRecord, 'host_id'> & { id: number; domainId: number }>(
      isSmall(shop.size.orders)
        ? []
        : [
            { id: 501, domainId: 31, type: 'MX', name: '@', address: 'mail.example.com', ttl: '14400' },
            { id: 502, domainId: 31, type: 'TXT', name: '@', address: 'site-verification=Zq3xT9fKw0uVbYc7LmN2', ttl: 14400 },
          ],
    ),
);

const pay = (shop: Shop, domain_name: string, amount: DomainPayment['amount']) => {
  paymentsOf(shop).add({ domain_name, amount, payment_date: now() });
};

/** It takes a while until a new domain is live. */
export function addDomain(shop: Shop, name: string, price: DomainPayment['amount'] = 0, more: Partial<Domain> = {}) {
  // Age 0 means registered today, with a full year to run.
  domainsOf(shop).add(domain(name, 0, { is_live: false, ...more }));
  // Free and connected domains leave no payment. The price may be text or a number, hence the
  // conversion.
  if (Number(price) > 0) pay(shop, name, price);
}

/** The notices that come with the store's record. */
export const expiryOf = (shop: Shop) => {
  const due = domainsOf(shop)
    .list()
    .filter(({ should_renew }) => should_renew);
  // Whatever has expired is also past the 335 days, so the filter for due domains doesn't lose it.
  return { about_to_expire: due.filter(({ has_expired }) => !has_expired), expired_domains: due.filter(({ has_expired }) => has_expired) };
};

export function renew(shop: Shop, id: number) {
  // The new year counts from today: it expires in 365 days, with the renewal date in 358.
  const dates = { domain_expires_at: stamp(daysAgo(-YEAR)), next_renewal_date: stamp(daysAgo(7 - YEAR)) };
  const { domain_name } = domainsOf(shop).change(id, { has_expired: false, should_renew: false, ...dates });
  pay(shop, domain_name, '15000.00');
}

const endings: [ending: string, price: number | string][] = [
  ['com', 18500],
  ['ng', '15000.00'],
  ['com.ng', 5500],
  ['store', 0],
  ['shop', 42000.5],
];

/** The name that was asked for and those like it. Short names have long been taken. */
export function namesLike(searchTerm: string): DomainSearchResult[] {
  // Only the first dot parts the name from its ending: "lace.com.ng" gives "lace" and "com.ng".
  const [name = '', ...ending] = searchTerm.toLowerCase().split('.');
  // A name of up to 4 letters is taken with the ending asked for, but free with the others: for
  // "lace.ng", lace.ng is gone and lace.com can be had.
  return endings.map(([other, price]) => ({ domainName: `${name}.${other}`, price, isAvailable: name.length > 4 || other !== ending.join('.') }));
}
