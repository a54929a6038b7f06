import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useStore } from 'react-redux';
import { resolveStats } from '@/state/global/actions';
import { getGlobalData } from '@/state/global/selectors';
import type { RootState } from '@/state/rootState';
import { getApiDateFormat } from '@/utils/date';

const today = () => getApiDateFormat(new Date(), 1);

/** Nobody closes an app for the night: whoever comes back to it in the morning would read yesterday's sales as today's. */
export function useTodaysFigures() {
  const store = useStore<RootState>();
  useEffect(() => {
    const figures = () => getGlobalData(store.getState()).stats;
    let day = today();
    /** Those of another day, or of the last start; asked for at each return until newer ones have come. */
    let outdated = figures();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      if (day !== today()) outdated = figures();
      day = today();
      if (figures() === outdated) store.dispatch(resolveStats());
    });
    return () => subscription.remove();
  }, [store]);
}
