import { flagOf, idOf, reader, textOf } from '@/utils/answer';
import { amountOf, hasAmount } from '@/utils/money';
import type { Subject } from '@/services/recordChanges';
import type { Domain } from '../types';
import { extractDomainFromUrl } from './addresses';

export const readDomain = reader((domain) => ({
  id: idOf(domain.id),
  name: textOf(domain.domain_name),
  hasExpired: flagOf(domain.has_expired),
  isLive: flagOf(domain.is_live),
  isRenewalDue: flagOf(domain.should_renew),
  canManageDns: flagOf(domain.can_manage_dns),
  registeredAt: textOf(domain.registration_date),
  expiresAt: textOf(domain.domain_expires_at),
  renewsAt: textOf(domain.next_renewal_date),
}));

export type DomainView = ReturnType<typeof readDomain>;
export type DomainStatus = 'Expired' | 'Published' | 'Active' | 'Pending';

/** One that was connected may be kept with its "www." or without. */
const bareName = (address?: string) => extractDomainFromUrl(address)?.toLowerCase();
export const domainNamed = (name: string, domains: Domain[]): Domain | undefined =>
  domains.find((domain) => bareName(readDomain(domain).name) === bareName(name));

/** What the changes of a domain belong to, also before the shop has it. */
export const domainSubject = (name: string): Subject => ({ key: `domain ${bareName(name)}`, name });
/** The same for a change of its DNS records: "Deleted" must not be read of the domain. */
export const dnsSubject = (name: string): Subject => ({ ...domainSubject(name), name: `DNS record of ${name}` });

/** `address` is where the shop's website is. */
export function statusOf(domain: unknown, address?: string): DomainStatus {
  const { name, hasExpired, isLive } = readDomain(domain);
  if (hasExpired) return 'Expired';
  if (name && bareName(name) === bareName(address)) return 'Published';
  return isLive ? 'Active' : 'Pending';
}

/** In naira, as every price of the platform's own; empty where there is none to read. */
export const wholePrice = (price: unknown): string => (hasAmount(price) ? `N${Math.trunc(amountOf(price))}` : '');

/** Kobo don't count. A name without a price is not a free one. */
export const isFree = (price: unknown): boolean => hasAmount(price) && Math.trunc(amountOf(price)) === 0;
