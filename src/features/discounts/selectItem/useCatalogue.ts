import { useEffect, useMemo, useState } from 'react';
import { fetchAllProducts, useCollections, useProducts } from '@/features/products/public';
import type { Collection, ProductRecord } from '@/features/products/types';
import type { ListState } from '@/services/usePagedQuery';
import { dispatch } from '@/state/dispatch';
import { makeLowerCase } from '@/utils/text';

type Entry = { product: ProductRecord; collection?: undefined } | { collection: Collection; product?: undefined };

const PAUSE_MS = 300;

const labelOf = ({ product, collection }: Entry) => makeLowerCase(collection ? collection.tag : product.name);
const byLabel = (one: Entry, other: Entry) => (labelOf(one) < labelOf(other) ? -1 : Number(labelOf(one) > labelOf(other)));
const sortInitialDataset = (products: readonly ProductRecord[], collections: readonly Collection[]): Entry[] =>
  [...products.map((product) => ({ product })), ...collections.map((collection) => ({ collection }))].sort(byLabel);

/** The products and collections that match a search, in one list by their names. The products come page by page. */
export function useCatalogue(search: string): ListState<Entry> {
  const wanted = search.trim();
  /** What is searched for: the text at the merchant's last pause. */
  const [asked, setAsked] = useState(wanted);
  useEffect(() => {
    const pause = setTimeout(() => setAsked(wanted), wanted ? PAUSE_MS : 0);
    return () => clearTimeout(pause);
  }, [wanted]);
  // Conversations and Google's profile show the products of the slice.
  useEffect(() => dispatch(fetchAllProducts()), []);
  const products = useProducts({ search: asked });
  const collections = useCollections(asked);

  const isLoading = asked !== wanted || products.isLoading || collections.isLoading;
  const hasFailed = products.failed === 'load' || collections.failed === 'load';
  // One kind without the other would read as all there is.
  const isWhole = !isLoading && !hasFailed;
  const rows = useMemo(() => (isWhole ? sortInitialDataset(products.rows, collections.rows) : []), [isWhole, products.rows, collections.rows]);
  return {
    ...products,
    rows,
    isLoading,
    failed: hasFailed ? 'load' : (products.failed ?? collections.failed),
    refresh: () => {
      products.refresh();
      collections.refresh();
    },
  };
}
