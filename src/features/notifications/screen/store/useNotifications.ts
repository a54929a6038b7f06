import { useCallback, useEffect, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import type { ListState } from '@/services/usePagedQuery';
import { useAppSelector, type RootState } from '@/state/rootState';
import { resolveNotifications, type NotificationRow } from '../../logic/resolveNotifications';
import { getNotifications } from '../../state/actions';
import { getAllNotifications } from '../../state/selectors';
import type { Notification } from '../../types';

/** The shop's notifications by day, fetched anew each time that they are opened. */
export function useNotifications(): ListState<NotificationRow> {
  const store = useStore<RootState>();
  const notifications = useAppSelector(getAllNotifications);
  /** The last fetch, with the list that was there meanwhile. A newer list, which the home page may have fetched, ends it too. */
  const [last, setLast] = useState<{ list: Notification[]; hasFailed: boolean } | undefined>({ list: notifications, hasFailed: false });
  const current = last?.list === notifications ? last : undefined;

  const refresh = useCallback(() => {
    const note = (hasFailed: boolean) => setLast({ list: getAllNotifications(store.getState()), hasFailed });
    note(false);
    store.dispatch(getNotifications((outcome, list) => (outcome === 'success' && list ? setLast(undefined) : note(true))));
  }, [store]);
  useEffect(refresh, [refresh]);

  const rows = useMemo(() => resolveNotifications(notifications), [notifications]);
  const failed = current?.hasFailed && (rows.length === 0 ? 'load' : 'refresh');
  return { rows, isRefreshing: current?.hasFailed === false, failed: failed || undefined, refresh };
}
