import { hashKey, onlineManager, QueryClient, type FetchQueryOptions, type QueryKey } from '@tanstack/react-query';
import { useCallback, useSyncExternalStore } from 'react';

/** Fetched data, for as long as the app runs and the user is signed in. */
export const queryCache = new QueryClient({
  defaultOptions: {
    queries: {
      // No request asks the phone whether it is online: the request itself finds out.
      networkMode: 'always',
      refetchOnWindowFocus: false,
      // What could not be loaded is tried again by itself once the phone has a connection again.
      refetchOnReconnect: ({ state }) => state.status === 'error' && 'always',
      // Lists offer another try. What a page can't do without is asked for once more by itself: `retry: 1`.
      retry: false,
    },
    mutations: { networkMode: 'always' },
  },
});

/** Runs `action` each time that the phone has a connection again. */
export const whenConnected = (action: () => void): (() => void) =>
  onlineManager.subscribe((isConnected) => {
    if (isConnected) action();
  });

/** What is kept under these names is old: what a screen shows of it loads again at once, the rest when it is next shown. */
export function refreshQueries(...names: string[]): void {
  for (const name of names) void queryCache.invalidateQueries({ queryKey: [name] });
}

/**
 * Ends the load of a query that still runs. The cache would hand the same load to whoever asks again, and one that never ends would keep
 * the screen waiting until the app is restarted. A query function passes its `signal` on, so that leaving its screen ends the load too.
 */
export const endLoad = (queryKey: QueryKey) => queryCache.cancelQueries({ queryKey, exact: true });

/** Fetches afresh what a screen is about to show. It never fails: the screen itself will find out. Given up by `signal`, it leaves no load behind. */
export async function fetchAhead<Answer>(query: FetchQueryOptions<Answer>, signal?: AbortSignal): Promise<void> {
  await endLoad(query.queryKey);
  if (signal?.aborted) return;
  const giveUp = () => {
    void queryCache.cancelQueries({ queryKey: query.queryKey, exact: true, type: 'inactive' });
  };
  signal?.addEventListener('abort', giveUp);
  await queryCache.prefetchQuery(query);
  signal?.removeEventListener('abort', giveUp);
}

const subscribe = (listener: () => void) => queryCache.getQueryCache().subscribe(listener);

/**
 * Whether a record on the screen is as it now stands. One that was kept is not while it is loaded again, nor after that has failed: it is shown,
 * but decides nothing. Nobody pays or refunds by it.
 */
export function useIsCurrent(queryKey: QueryKey) {
  const key = hashKey(queryKey);
  return useSyncExternalStore(
    subscribe,
    useCallback(() => {
      const state = queryCache.getQueryCache().get(key)?.state;
      return !state || (!state.isInvalidated && state.fetchStatus === 'idle' && state.status !== 'error');
    }, [key]),
  );
}
