import type { Dispatch } from '@reduxjs/toolkit';
import { partialMatchKey, type InfiniteData, type QueryKey } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { changeKeptRows } from '@/services/keptRows';
import { queryCache } from '@/services/queryCache';
import { idOf, isRecord, listOf } from '@/utils/answer';
import { addProduct, fetchAllProducts, fetchAllTags, removeProducts, removeTag, setTags } from '../state/actions';
import { resolveTagsFromApi } from '../state/selectors';
import type { Collection, ProductRecord, ProductsPage } from '../types';
import { collectionKey, productKey } from './queries';

type Saved = ProductRecord & { store?: unknown };

/** Whatever shows products, their stock or their collections. */
const shown: readonly unknown[] = [
  QUERY_KEYS.ZAVLOPRODUCTS, QUERY_KEYS.ZAVLO_PRODUCT_BY_ID, QUERY_KEYS.ZAVLO_PRODUCT_VARIATION_BY_ID, QUERY_KEYS.ZAVLO_PRODUCT_HISTORIES,
  QUERY_KEYS.ZAVLO_PRODUCT_VARIATION_HISTORIES, QUERY_KEYS.ZAVLO_PRODUCT_HISTORY_LEDGER_SUMMARY, QUERY_KEYS.ZAVLO_PRODUCT_VARIATION_HISTORY_LEDGER_SUMMARY,
  QUERY_KEYS.ZAVLOPRODUCTAGS, QUERY_KEYS.ZAVLO_COLLECTION_BY_ID, QUERY_KEYS.ZAVLO_DISCOUNTS_BY_ID_ITEMS, QUERY_KEYS.ZAVLO_COUPON_BY_ID_ITEMS,
];

const changeRows = (change: (rows: ProductRecord[]) => ProductRecord[]) => changeKeptRows([QUERY_KEYS.ZAVLOPRODUCTS], 'products', change);
const changeDetails = (queryKey: readonly unknown[], change: (product: ProductRecord) => ProductRecord) =>
  queryCache.setQueriesData<{ product: ProductRecord }>({ queryKey }, (kept) => kept && { product: change(kept.product) });

const refresh = (deleted: readonly QueryKey[] = []) => queryCache.invalidateQueries({
  predicate: ({ queryKey }) => shown.includes(queryKey[0]) && !deleted.some((key) => partialMatchKey(queryKey, key)),
});

/** A screen that still shows a deleted record must not ask for it again: it would say that the record is missing. */
function forget(...deleted: QueryKey[]) {
  for (const queryKey of deleted) {
    queryCache.removeQueries({ queryKey, type: 'inactive' });
    void queryCache.invalidateQueries({ queryKey, refetchType: 'none' });
  }
  void refresh(deleted);
}

/** For stock that moved by itself, as when an order was recorded or the website sold something. Ends when what is on the screen has come. */
export const refreshStock = (): Promise<void> => refresh();

/**
 * To be called after every change of products: one added, saved, published or stocked, here or in another area, also after a change
 * whose answer was lost. What the answer tells of the product shows everywhere at once; the rest is fetched again.
 */
export function refreshProducts(dispatch: Dispatch, answered?: unknown): Promise<void> {
  const id = isRecord(answered) ? idOf(answered.id) : undefined;
  if (id === undefined) dispatch(fetchAllProducts());
  else {
    // The whole shop may come with it, which is kept elsewhere.
    const { store: _, ...product } = { ...answered as Saved, id };
    // It doesn't say of which location its stock is, and lists hold no variations.
    const { quantity: _stock, reserved_quantity: _reserved, variations, ...saved } = product;
    changeDetails(productKey(id), (kept) => ({ ...kept, ...saved, ...(variations && { variations }) }));
    changeRows((rows) => rows.map((row) => (row.id === id ? { ...row, ...saved } : row)));
    dispatch(addProduct(product));
  }
  dispatch(fetchAllTags());
  return refresh();
}

export function forgetDeletedProducts(dispatch: Dispatch, ids: readonly number[]): void {
  changeRows((rows) => rows.filter(({ id }) => !ids.includes(id)));
  dispatch(removeProducts(ids));
  dispatch(fetchAllTags());
  forget(...ids.map((id) => productKey(id)));
}

/** To be called after every change of collections, with all of them where the answer holds them. */
export function refreshCollections(dispatch: Dispatch, answered?: unknown): Promise<void> {
  if (Array.isArray(answered)) {
    const tags = resolveTagsFromApi(answered as Collection[]);
    dispatch(setTags(tags));
    // A product is saved with its collections by name: under an old one it would make a new collection.
    changeDetails([QUERY_KEYS.ZAVLO_PRODUCT_BY_ID], (product) => ({ ...product, tags: product.tags && listOf(product.tags).flatMap(({ id }) => tags[id] ?? []) }));
  } else dispatch(fetchAllTags());
  return refresh();
}

export function forgetDeletedCollection(dispatch: Dispatch, id: number): void {
  changeDetails([QUERY_KEYS.ZAVLO_PRODUCT_BY_ID], (product) => ({ ...product, tags: product.tags && listOf(product.tags).filter((tag) => tag.id !== id) }));
  dispatch(removeTag(id));
  forget(collectionKey(id));
}

/**
 * The newest record that the app holds of a product, for a save that sends back what is not changed: a list may have been loaded long
 * before its product was last opened, or after.
 */
export function newestKept(id: number): ProductRecord | undefined {
  const entries = <Data>(queryKey: readonly unknown[], productIn: (data: Data) => ProductRecord | undefined) =>
    queryCache.getQueryCache().findAll({ queryKey }).map(({ state }) => ({ at: state.dataUpdatedAt, product: state.data === undefined ? undefined : productIn(state.data as Data) }));
  const found = [
    ...entries<{ product: ProductRecord }>(productKey(id), ({ product }) => product),
    ...entries<InfiniteData<ProductsPage>>([QUERY_KEYS.ZAVLOPRODUCTS], ({ pages }) => pages.flatMap(({ products }) => products.data).find((row) => row.id === id)),
  ];
  return found.filter(({ product }) => product).sort((one, other) => other.at - one.at)[0]?.product;
}
