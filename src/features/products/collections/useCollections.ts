import { useEffect, useEffectEvent, useMemo } from 'react';
import type { ListState } from '@/services/usePagedQuery';
import { useSliceList } from '@/services/useSliceList';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { fetchOver } from '@/state/sliceRecords';
import { acceptedAnswer } from '@/utils/answer';
import * as requests from '../api/requests';
import { searchTag } from '../logic/search';
import { fetchAllTags, setTags } from '../state/actions';
import { getFormattedTags, resolveTagsFromApi } from '../state/selectors';
import type { Collection } from '../types';

async function reload(signal: AbortSignal) {
  const fetch = async () => {
    const { tags } = acceptedAnswer(await requests.fetchAllTags({}, signal));
    if (!Array.isArray(tags)) throw new Error('The answer holds no collections');
    return resolveTagsFromApi(tags);
  };
  dispatch(setTags(await fetchOver(({ products }) => products.tags, fetch)));
}

/** The shop's collections that match a search, the newest first. Those that are known show at once, while they are asked for again. */
export function useCollections(search: string): ListState<Collection> & { hasAny: boolean } {
  const known = useAppSelector((state) => state.products.tags && getFormattedTags(state));
  const list = useSliceList(known, reload);
  const renew = useEffectEvent(() => {
    if (known) dispatch(fetchAllTags());
  });
  useEffect(() => {
    renew();
  }, []);
  const rows = useMemo(() => list.rows.filter((collection) => searchTag(collection, search)), [list.rows, search]);
  return { ...list, rows, hasAny: list.rows.length > 0 };
}
