import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useKeptList } from '@/services/useKeptList';
import type { ListState } from '@/services/usePagedQuery';
import { useAppSelector } from '@/state/rootState';
import { store } from '@/state/store';
import { fetchAllExpenses } from '../state/actions';
import { getExpensesPagination, getFormattedExpenseCategories, getFormattedExpenses } from '../state/selectors';
import type { Expense, ExpensePagination } from '../types';
import { reloadExpenseCategories } from './kept';

/** The newest first. */
export const useExpenseCategories = () => useKeptList(
  useAppSelector(getFormattedExpenseCategories), useAppSelector(({ expenses }) => expenses.expenseCategories === null), reloadExpenseCategories,
);

type Kind = 'refresh' | 'more';
const nextPage = (pagination: ExpensePagination | null) =>
  (pagination && pagination.last_page > pagination.current_page ? pagination.current_page + 1 : undefined);

/** The newest first, in pages; the first one is fetched again on opening. */
export function useExpenses(): ListState<Expense> {
  const rows = useAppSelector(getFormattedExpenses);
  const isMissing = useAppSelector(({ expenses }) => expenses.expenses === null);
  const pagination = useAppSelector(getExpensesPagination);
  const [running, setRunning] = useState<Kind | undefined>('refresh');
  const [failure, setFailure] = useState<{ kind: Kind; pagination: typeof pagination }>();
  const newest = useRef(0);

  // The list tells only once that its end is reached. A page asked for during a refresh would end that, so it waits.
  const isAwaited = useRef(false);

  const fetch = (kind: Kind, payload?: Parameters<typeof fetchAllExpenses>[0]) => {
    newest.current += 1;
    const run = newest.current;
    const before = getExpensesPagination(store.getState());
    store.dispatch(fetchAllExpenses(payload, () => {
      if (run !== newest.current) return;
      setRunning(undefined);
      // The callback tells only the end. A page that came has brought its own pagination.
      const isFailed = getExpensesPagination(store.getState()) === before;
      if (isFailed) setFailure({ kind, pagination: before });
      // Not before the worker is done with this one.
      else if (isAwaited.current) queueMicrotask(fetchNext);
      isAwaited.current = false;
    }));
  };
  const start = (kind: Kind, payload: Parameters<typeof fetchAllExpenses>[0]) => {
    setRunning(kind);
    setFailure(undefined);
    fetch(kind, payload);
  };
  function fetchNext() {
    const next = nextPage(getExpensesPagination(store.getState()));
    if (next) start('more', { type: 'more', page: next });
  }
  const open = useEffectEvent(() => fetch('refresh'));
  useEffect(() => { open(); }, []);

  const loadMore = () => {
    isAwaited.current = running === 'refresh';
    if (!running) fetchNext();
  };

  const failed = failure?.pagination === pagination ? failure?.kind : undefined;
  return {
    rows,
    isLoading: isMissing && running !== undefined,
    isRefreshing: running === 'refresh',
    isLoadingMore: running === 'more',
    failed: failed && isMissing ? 'load' : failed,
    refresh: () => start('refresh', {}),
    loadMore: nextPage(pagination) ? loadMore : undefined,
  };
}
