import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/state/rootState';

/**
 * Runs something a moment later, whatever becomes of the screen; but not once the user has signed out: the next one would find
 * what it left.
 */
export function useLater() {
  const store = useStore<RootState>();
  return useCallback(
    (milliseconds: number, run: () => void) => {
      const { idToken } = store.getState().auth;
      setTimeout(() => {
        if (store.getState().auth.idToken === idToken) run();
      }, milliseconds);
    },
    [store],
  );
}
