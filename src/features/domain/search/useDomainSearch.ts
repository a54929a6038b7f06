import { useEffect, useMemo, useRef, useState } from 'react';
import { useAppSelector } from '@/state/rootState';
import { getStoreId } from '@/state/settings/selectors';
import { acceptedAnswer } from '@/utils/answer';
import { searchDomains } from '../api/requests';
import { exampleFor, extractDomainFromUrl, validateURL } from '../logic/addresses';
import { offersFor } from '../logic/offers';

/**
 * Looks a name up with every letter that leaves a valid one. Answers come in any order: only the one to the newest question counts. What was
 * offered stays until there is something new to offer.
 */
export function useDomainSearch() {
  const storeId = useAppSelector(getStoreId);
  const own = useAppSelector(({ domain }) => domain.domains);
  const [text, setText] = useState('');
  const [isSearching, setSearching] = useState(false);
  const [isAnswered, setAnswered] = useState(false);
  const [found, setFound] = useState<{ name: string; results: unknown }>({ name: '', results: [] });
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  const sendSearchRequestToserver = async (shop: number, name: string) => {
    running.current?.abort();
    const { signal } = (running.current = new AbortController());
    setAnswered(false);
    setSearching(true);
    const answer = await searchDomains(shop, name, signal)
      .then(acceptedAnswer)
      .catch(() => undefined);
    if (signal.aborted) return;
    setSearching(false);
    // The client has said what there is to say; a refusal means only that there is no such name.
    if (!answer) return;
    setAnswered(true);
    setFound({ name: name.toLowerCase(), results: answer.data });
  };
  const search = (typed: string) => {
    setText(typed);
    if (!validateURL(typed)) {
      running.current?.abort();
      setSearching(false);
      return;
    }
    const name = extractDomainFromUrl(typed);
    if (name && validateURL(name) && storeId !== undefined) void sendSearchRequestToserver(storeId, name);
  };
  // Back from a payment that went through, the merchant is not offered the same name again.
  const { isFound, offers } = useMemo(() => offersFor(found.name, found.results, own), [found, own]);
  return {
    text,
    search,
    isSearching,
    verdict: isAnswered ? { name: found.name, isFound } : undefined,
    offers,
    /** What a whole name looks like, for whoever has typed a part of one and sees nothing. */
    example: offers.length === 0 && !isAnswered ? exampleFor(text) : undefined,
  };
}
