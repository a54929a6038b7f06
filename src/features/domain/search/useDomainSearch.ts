import { useEffect, useRef, useState } from 'react';
import { useAppSelector } from '@/state/rootState';
import { getStoreId } from '@/state/settings/selectors';
import { acceptedAnswer } from '@/utils/answer';
import { searchDomains } from '../api/requests';
import { extractDomainFromUrl, validateURL } from '../logic/addresses';
import { offersFor } from '../logic/offers';
import type { DomainSearchResult } from '../types';

/**
 * Looks a name up with every letter that leaves a valid one. Answers come in any order: only the one to the newest question counts. What was
 * offered stays until there is something new to offer.
 */
export function useDomainSearch() {
  const storeId = useAppSelector(getStoreId);
  const [text, setText] = useState('');
  const [isSearching, setSearching] = useState(false);
  /** About the name that was last looked up. */
  const [verdict, setVerdict] = useState<{ name: string; isFound: boolean }>();
  const [offers, setOffers] = useState<DomainSearchResult[]>([]);
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  const lookUp = async (shop: number, name: string) => {
    running.current?.abort();
    const { signal } = running.current = new AbortController();
    setVerdict(undefined);
    setSearching(true);
    try {
      const { data } = acceptedAnswer(await searchDomains(shop, name, signal));
      if (signal.aborted) return;
      const found = offersFor(name, data);
      setVerdict({ name: name.toLowerCase(), isFound: found.isFound });
      setOffers(found.offers);
    } catch {
      // The client has said what there is to say; a refusal means only that there is no such name.
    }
    if (!signal.aborted) setSearching(false);
  };
  const search = (typed: string) => {
    setText(typed);
    if (!validateURL(typed)) {
      running.current?.abort();
      setSearching(false);
      return;
    }
    const name = extractDomainFromUrl(typed);
    if (name && validateURL(name) && storeId !== undefined) void lookUp(storeId, name);
  };
  return { text, search, isSearching, verdict, offers };
}
