import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { UI_STATE_FETCHING_PRODUCTS } from '@/features/products/constants';
import { fetchAllProducts, fetchMatchingProducts, getFormattedProducts, getProductPagination, searchProduct, useCollections } from '@/features/products/public';
import type { Collection, ProductRecord } from '@/features/products/types';
import type { ListState } from '@/services/usePagedQuery';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { makeLowerCase } from '@/utils/text';

type Entry = { product: ProductRecord; collection?: undefined } | { collection: Collection; product?: undefined };

const PAUSE_MS = 300;

const labelOf = ({ product, collection }: Entry) => makeLowerCase(collection ? collection.tag : product.name);
const byLabel = (one: Entry, other: Entry) => (labelOf(one) < labelOf(other) ? -1 : Number(labelOf(one) > labelOf(other)));

/**
 * The products and collections that the store holds, by their names. The newest products are loaded, further ones page by page, and those
 * that only the back end can find.
 */
export function useCatalogue() {
  const products = useAppSelector(getFormattedProducts);
  const { current_page = 1, last_page = 1, per_page = 0 } = useAppSelector(getProductPagination);
  const isFetching = useAppSelector((state) => state.products.ui === UI_STATE_FETCHING_PRODUCTS);
  const wasLoaded = useAppSelector((state) => state.products.products !== null);
  const [search, setSearch] = useState('');
  const [found, setFound] = useState('');
  const [page, setPage] = useState(1);
  const [hasFailed, setFailed] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  const noteFailure = (status: string) => {
    if (status === 'error') setFailed(true);
  };
  const load = (next: number) => {
    setPage(next);
    setFailed(false);
    dispatch(fetchAllProducts(next, noteFailure));
  };
  const find = (text: string) => {
    setFailed(false);
    dispatch(
      fetchMatchingProducts(text, (status) => {
        noteFailure(status);
        if (status === 'completed') setFound(text);
      }),
    );
  };
  const wanted = search.trim();
  const collections = useCollections(wanted);
  const change = (text: string) => {
    const next = text.trim();
    setSearch(text);
    clearTimeout(pause.current);
    if (next) pause.current = setTimeout(() => find(next), PAUSE_MS);
    else if (wanted) load(1);
  };
  // Before the first drawing: what was never loaded would count as failed.
  useLayoutEffect(() => {
    dispatch(fetchAllProducts(1, noteFailure));
    return () => clearTimeout(pause.current);
  }, []);

  // One kind without the other would read as all there is.
  const isWhole = wasLoaded && !collections.isLoading && collections.failed !== 'load';
  const rows = useMemo(
    () =>
      isWhole
        ? [
            ...products.filter((product) => searchProduct(product, wanted)).map((product): Entry => ({ product })),
            ...collections.rows.map((collection): Entry => ({ collection })),
          ].sort(byLabel)
        : [],
    [isWhole, products, collections.rows, wanted],
  );
  const isEmpty = rows.length === 0;
  const isFetchingAny = isFetching || collections.isLoading === true;
  const isLoadingMore = isFetching && page > 1;
  const failure = isEmpty ? 'load' : page > 1 ? 'more' : 'refresh';
  const list: ListState<Entry> = {
    rows,
    isLoading: (wanted !== '' && found !== wanted) || (isEmpty && isFetchingAny),
    isRefreshing: isFetching && !isLoadingMore,
    isLoadingMore,
    // Nobody tells of a page that was refused, and nothing of it is stored.
    failed: !isFetchingAny && (hasFailed || !isWhole) ? failure : undefined,
    refresh: () => {
      collections.refresh();
      if (wanted) find(wanted);
      else load(1);
    },
    loadMore: current_page < last_page && rows.length >= per_page ? () => load(current_page + 1) : undefined,
  };
  return { list, search, change };
}
