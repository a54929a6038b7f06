import { flagOf, recordsOf } from '@/utils/answer';
import { makeLowerCase } from '@/utils/text';
import type { DomainSearchResult } from '../types';

/** What can be bought of all that was found for a name. The name itself, if it can be had, comes first. */
export function offersFor(name: string, results: unknown): { isFound: boolean; offers: DomainSearchResult[] } {
  const wanted = makeLowerCase(name);
  const offers = (recordsOf(results) as unknown as DomainSearchResult[]).filter(({ isAvailable }) => flagOf(isAvailable));
  const exact = offers.find(({ domainName }) => domainName === wanted);
  return { isFound: exact !== undefined, offers: exact ? [exact, ...offers.filter((offer) => offer !== exact)] : offers };
}
