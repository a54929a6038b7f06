import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { ListState } from '@/services/usePagedQuery';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { getStoreId } from '@/state/settings/selectors';
import { DOMAIN_LIST_PAGINATION_LIMIT } from '../constants';
import { fetchDomains } from '../state/actions';
import { areDomainsLoading } from '../state/selectors';
import type { Domain } from '../types';

/** The shop's domains as the store keeps them. They are fetched on opening only as long as they have never come. */
export function useDomains(): ListState<Domain> {
  const { domains, hasDomains } = useAppSelector((state) => state.domain);
  const isFetching = useAppSelector(areDomainsLoading);
  const storeId = useAppSelector(getStoreId);
  const [kind, setKind] = useState<'refresh' | 'more'>('refresh');
  const [failure, setFailure] = useState<{ kind: typeof kind; domains: Domain[] }>();

  const load = (page: number) => {
    const asked = page === 1 ? 'refresh' : 'more';
    setKind(asked);
    setFailure(undefined);
    dispatch(
      fetchDomains(page, (outcome) => {
        if (outcome === 'error') setFailure({ kind: asked, domains });
      }),
    );
  };
  const open = useEffectEvent(() => {
    // A load that is under way, as that of the menu, would begin anew.
    if (!hasDomains && !isFetching) dispatch(fetchDomains());
  });
  // Opened by a link, the app may not know the shop yet. Before the first drawing, which would tell of a failure.
  useLayoutEffect(() => open(), [storeId]);

  // What has come since then, whoever asked for it, makes up for a failure.
  const failed = hasDomains ? failure?.domains === domains && failure.kind : 'load';
  // Counted again each time: a page that failed is asked for again, and one that came back empty too.
  const nextPage = Math.ceil(domains.length / DOMAIN_LIST_PAGINATION_LIMIT) + 1;
  return {
    rows: domains,
    isLoading: !hasDomains && isFetching,
    isRefreshing: isFetching && kind === 'refresh',
    isLoadingMore: isFetching && kind === 'more',
    failed: isFetching ? undefined : failed || undefined,
    refresh: () => load(1),
    loadMore: domains.length >= DOMAIN_LIST_PAGINATION_LIMIT && !isFetching ? () => load(nextPage) : undefined,
  };
}
