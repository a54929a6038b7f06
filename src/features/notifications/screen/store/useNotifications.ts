/*
 * Joins the notifications kept in the store with the state of their latest fetch, in the form that
 * the paged list takes.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import type { ListState } from '@/services/usePagedQuery';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { resolveNotifications, type NotificationRow } from '../../logic/resolveNotifications';
import { getNotifications } from '../../state/actions';
import { getAllNotifications } from '../../state/selectors';

/** The shop's notifications by day, fetched again each time that they are opened. */
export function useNotifications(): ListState<NotificationRow> {
  const notifications = useAppSelector(getAllNotifications);
  const rows = useMemo(() => resolveNotifications(notifications), [notifications]);
  // Starts as running, because the effect below fetches right after the first drawing.
  const [fetch, setFetch] = useState<'running' | 'done' | 'failed'>('running');
  const load = useCallback(() => {
    // A success that brings no list counts as failed here, so that it isn't shown as having no
    // notifications.
    const onGetNotifications = (outcome: string, list?: unknown) => setFetch(outcome === 'success' && list ? 'done' : 'failed');
    dispatch(getNotifications(onGetNotifications));
  }, []);
  useEffect(load, [load]);
  const refreshNotifications = useCallback(() => {
    setFetch('running');
    load();
  }, [load]);
  // With rows from before, a failure is only that of a refresh, and they stay.
  const failed = rows.length === 0 ? 'load' : 'refresh';
  return { rows, isRefreshing: fetch === 'running', failed: fetch === 'failed' ? failed : undefined, refresh: refreshNotifications };
}
