import { useMutation } from '@tanstack/react-query';
import { useStore } from 'react-redux';
import { useAppSelector, type RootState } from '@/state/rootState';
import { fetchAccountInfo } from '@/state/settings/actions';
import { getAccountDetails } from '@/state/settings/selectors';
import type { AppFlags } from '@/state/settings/types';
import { APP_FLAGS_KEY, setAppFlags, withViewedFlag } from './appFlags';

const DELAY_MS = 1000;

/**
 * What the account has already been shown, and the way to mark more of it. `onNotViewed` runs when a key is about to be marked:
 * whoever shows something once shows it there.
 */
export function useAppFlags(
  onNotViewed?: () => void,
  onSuccess?: (answer: unknown, sent: AppFlags, context: unknown) => void,
  onError?: (error: Error, sent: AppFlags, context: unknown) => void,
) {
  const store = useStore<RootState>();
  const flags = useAppSelector((state) => getAccountDetails(state).app_flags?.mobile_updates);
  const appFlagsMutation = useMutation({
    mutationKey: APP_FLAGS_KEY,
    mutationFn: setAppFlags,
    // One after the other: each body is whole, so the newest has to arrive last.
    scope: { id: 'app_flags' },
    // Until sign-out, for the bodies that follow.
    gcTime: Infinity,
    onSuccess: (answer, sent, context) => {
      onSuccess?.(answer, sent, context);
      store.dispatch(fetchAccountInfo());
    },
    onError,
  });

  /** A second later the key is marked, unless the user has signed out meanwhile. Gives a function that calls it off until then. */
  const processViewedFlag = (key: string): (() => void) => {
    const account = getAccountDetails(store.getState());
    if (!account.name || account.app_flags?.mobile_updates?.[key]?.status === 'viewed') return () => {};
    const timer = setTimeout(() => {
      const now = getAccountDetails(store.getState());
      if (!now.name || now.id !== account.id) return;
      onNotViewed?.();
      appFlagsMutation.mutate(withViewedFlag(now, key));
    }, DELAY_MS);
    return () => clearTimeout(timer);
  };

  return { flags, appFlagsMutation, processViewedFlag };
}
