import type { InfiniteData, QueryKey } from '@tanstack/react-query';
import { queryCache } from './queryCache';
import type { Page } from './usePagedQuery';

/**
 * Changes the rows of every list that is kept under a key, so that a slow connection doesn't show what was before. `name` is where the
 * answers hold their page. The lists are to be fetched again all the same.
 */
export function changeKeptRows<Row>(queryKey: QueryKey, name: string, change: (rows: Row[]) => Row[]) {
  queryCache.setQueriesData<InfiniteData<Record<string, Page<Row>>>>({ queryKey }, (all) => all && {
    ...all,
    pages: all.pages.map((answer) => ({ ...answer, [name]: { ...answer[name]!, data: change(answer[name]!.data) } })),
  });
}
