import { flagOf, recordsOf } from '@/utils/answer';
import type { Domain, DomainSearchResult } from '../types';
import { domainNamed } from './domain';

/** What can be bought of all that was found for a name. The name itself, if it can be had, comes first; what the shop has already is left out. */
export function offersFor(name: string, results: unknown, own: Domain[]): { isFound: boolean; offers: DomainSearchResult[] } {
  const offers = (recordsOf(results) as unknown as DomainSearchResult[]).filter(
    ({ isAvailable, domainName }) => domainName && flagOf(isAvailable) && !domainNamed(domainName, own),
  );
  const exact = offers.find(({ domainName }) => domainName === name);
  return { isFound: exact !== undefined, offers: exact ? [exact, ...offers.filter((offer) => offer !== exact)] : offers };
}
