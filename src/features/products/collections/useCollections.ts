import { useEffect, useEffectEvent, useMemo } from 'react';
import type { ListState } from '@/services/usePagedQuery';
import { useSliceList } from '@/services/useSliceList';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { fetchCollections } from '../api/requests';
import { searchTag } from '../logic/search';
import { fetchAllTags, setTags } from '../state/actions';
import { getFormattedTags } from '../state/selectors';
import type { Collection } from '../types';

const refreshTags = async (signal: AbortSignal) => dispatch(setTags(await fetchCollections(signal)));

/** The shop's collections that match a search, the newest first. Those that are known show at once, while they are asked for again. */
export function useCollections(search: string): ListState<Collection> & { hasAny: boolean } {
  const known = useAppSelector((state) => state.products.tags && getFormattedTags(state));
  const list = useSliceList(known, refreshTags);
  const renew = useEffectEvent(() => {
    // Nothing is said of an empty shop before it was asked again.
    if (known?.length === 0) list.refresh();
    else if (known) dispatch(fetchAllTags());
  });
  useEffect(() => {
    renew();
  }, []);
  const rows = useMemo(() => list.rows.filter((collection) => searchTag(collection, search)), [list.rows, search]);
  return { ...list, rows, hasAny: list.rows.length > 0 };
}
