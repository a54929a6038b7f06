import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { fetchAllIntegrations } from '@/features/integrations/public';
import type { ListState } from '@/services/usePagedQuery';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { subscribe } from '../logic/eventBus';
import { searchConversations } from '../logic/searchConversations';
import { fetchConversationsFromIG } from '../state/actions';
import { getConversationsPagination, getFormattedConversations } from '../state/selectors';
import type { Conversation } from '../types';

type FetchType = 'load' | 'refresh' | 'more';

/** The conversations that match a search. The first page is reloaded whenever they come into view. */
export function useConversations(search: string, isConnected: boolean): ListState<Conversation> {
  const conversations = useAppSelector(getFormattedConversations);
  const { next } = useAppSelector(getConversationsPagination);
  const [running, setRunning] = useState<Partial<Record<FetchType, boolean>>>({ load: true });
  const [failed, setFailed] = useState<FetchType>();

  const fetch = (type: FetchType) => {
    const end = (status: string) => {
      setRunning((before) => ({ ...before, [type]: false }));
      setFailed(status === 'success' ? undefined : type);
    };
    // Without its page and the token, there is only the connection itself to ask for. With them another inbox takes the place of this one.
    dispatch(isConnected ? fetchConversationsFromIG(end, type, type === 'more' ? next : '') : fetchAllIntegrations(end));
  };
  const loadIGConversations = (type: FetchType = 'load') => {
    setRunning((before) => ({ ...before, [type]: true }));
    fetch(type);
  };
  const open = useEffectEvent(() => fetch('load'));
  const reload = useEffectEvent(() => loadIGConversations());
  useEffect(() => {
    open();
    const { unsubscribe } = subscribe('conversationsReloaded', () => reload());
    return unsubscribe;
  }, []);

  const rows = useMemo(
    () => (search ? conversations.filter((conversation) => searchConversations(search, conversation)) : conversations),
    [conversations, search],
  );
  const hasNone = conversations.length === 0;
  const hasFailed = failed !== undefined && !running.load && !running.refresh;
  return {
    rows,
    isLoading: hasNone && Boolean(running.load),
    isRefreshing: running.refresh ?? false,
    isLoadingMore: running.more,
    failed: hasFailed ? (failed === 'more' ? 'more' : hasNone ? 'load' : 'refresh') : undefined,
    refresh: () => {
      // The page's token may have run out; the back end then has a new one.
      if (failed && isConnected) dispatch(fetchAllIntegrations());
      loadIGConversations('refresh');
    },
    // What a search leaves is soon at its end: it would have the whole inbox loaded, and Instagram limits its requests.
    loadMore: next && !search ? () => running.more || loadIGConversations('more') : undefined,
  };
}
