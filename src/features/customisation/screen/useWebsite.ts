import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { inTurn } from '@/services/recordChanges';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { loadWebsite } from '../api/loadWebsite';
import { isNewWebsite, websiteSubject } from '../logic/website';

type Loaded = Awaited<ReturnType<typeof loadWebsite>>;

/** The website as the screen found it. `retry` is there once it could not be loaded. */
export function useWebsite() {
  const isNew = useAppSelector((state) => isNewWebsite(getStoreDetails(state)));
  const [tries, setTries] = useState(1);
  const [end, setEnd] = useState<{ tries: number; loaded: Loaded }>();

  const load = useEffectEvent((signal: AbortSignal) => loadWebsite(isNew, signal));
  useEffect(() => {
    const leaving = new AbortController();
    // A save that was left comes first: the merchant would not find what they have just typed.
    void inTurn(websiteSubject.key, () => load(leaving.signal)).then((loaded) => {
      if (leaving.signal.aborted) return;
      setEnd({ tries, loaded });
      // Each colour then shows the website in it at once.
      const pictures = loaded?.colours.flatMap(({ image_url }) => image_url || []) ?? [];
      if (pictures.length > 0) void Image.prefetch(pictures);
    });
    return () => leaving.abort();
  }, [tries]);
  return { loaded: end?.loaded, retry: end?.tries === tries && !end.loaded ? () => setTries(tries + 1) : undefined };
}
