import { idOf, reader, textOf } from '@/utils/answer';
import { getNumberOfDaysPassedSinceDate, readDate } from '@/utils/date';

const readDomain = reader((domain) => ({ id: idOf(domain.id), name: textOf(domain.domain_name), end: textOf(domain.domain_expires_at) }));

/** What there is to say of domains, and the one that it is about. */
export interface DomainNotice {
  text: string;
  id?: number;
}

/** Of the first one, if it has a date that can be read: whole days from now, none left on the last. */
export function expiringNotice([first]: readonly object[] = []): DomainNotice | undefined {
  const { id, name, end } = readDomain(first);
  if (!end || !readDate(end).isValid()) return undefined;
  const days = Math.max(0, -getNumberOfDaysPassedSinceDate(end));
  return { id, text: `Domain (${name}) will expire in ${days} days` };
}

export function expiredNotice(domains: readonly object[] = []): DomainNotice | undefined {
  if (domains.length === 0) return undefined;
  const { id, name } = readDomain(domains[0]);
  return domains.length === 1 ? { id, text: `Your domain (${name}) has expired` } : { text: 'Your domains have expired' };
}
