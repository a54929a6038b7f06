import type { InfiniteData } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { keptRecords } from '@/services/keptRecords';
import { queryCache, refreshQueries } from '@/services/queryCache';
import { queryKey } from '@/services/queryKey';
import { dispatch } from '@/state/dispatch';
import { withoutShop } from '@/state/recordMap';
import { idOf, isRecord, listOf } from '@/utils/answer';
import { addProduct, fetchAllProducts, fetchAllTags, removeProducts, removeTag, setTags } from '../state/actions';
import { resolveTagsFromApi } from '../state/selectors';
import type { Collection, ProductRecord, ProductsPage, ProductVariationRecord } from '../types';

const {
  ZAVLOPRODUCTS,
  ZAVLO_PRODUCT_BY_ID,
  ZAVLO_PRODUCT_VARIATION_BY_ID,
  ZAVLO_PRODUCT_HISTORIES,
  ZAVLO_PRODUCT_VARIATION_HISTORIES,
  ZAVLO_PRODUCT_HISTORY_LEDGER_SUMMARY,
  ZAVLO_PRODUCT_VARIATION_HISTORY_LEDGER_SUMMARY,
  ZAVLOPRODUCTAGS,
  ZAVLO_COLLECTION_BY_ID,
  ZAVLO_DISCOUNTS,
  ZAVLO_DISCOUNTS_BY_ID_ITEMS,
  ZAVLO_COUPON_BY_ID_ITEMS,
} = QUERY_KEYS;

const products = keptRecords<ProductRecord>({ record: { key: ZAVLO_PRODUCT_BY_ID, field: 'product' }, lists: [ZAVLOPRODUCTS, ZAVLO_COLLECTION_BY_ID] });
const collections = keptRecords<Collection>({ record: { key: ZAVLO_COLLECTION_BY_ID, field: 'collection' }, lists: [ZAVLOPRODUCTAGS] });

/** What shows a product besides its own screen and the lists of products. */
const around = [
  ZAVLO_PRODUCT_VARIATION_BY_ID,
  ZAVLO_PRODUCT_HISTORIES,
  ZAVLO_PRODUCT_VARIATION_HISTORIES,
  ZAVLO_PRODUCT_HISTORY_LEDGER_SUMMARY,
  ZAVLO_PRODUCT_VARIATION_HISTORY_LEDGER_SUMMARY,
  ZAVLO_DISCOUNTS_BY_ID_ITEMS,
  ZAVLO_COUPON_BY_ID_ITEMS,
];
function refreshAround() {
  refreshQueries(...around, ZAVLOPRODUCTAGS);
  dispatch(fetchAllTags());
}

/** Each discount tells how many products, variations and collections it covers: to be called when one of them was deleted. */
export const refreshOfferCounts = () => refreshQueries(ZAVLO_DISCOUNTS);

/** For stock that moved by itself, as when an order was recorded or the website sold something. */
export const refreshStock = () => refreshQueries(ZAVLOPRODUCTS, ZAVLO_PRODUCT_BY_ID, ...around);

/**
 * To be called after every change of products: one added, saved, published or stocked, here or in another area, also after a change
 * whose answer was lost. What the answer tells of the product shows everywhere at once; the rest is fetched again.
 */
export function refreshProducts(answered?: unknown): void {
  const id = isRecord(answered) ? idOf(answered.id) : undefined;
  if (id === undefined) {
    refreshQueries(ZAVLOPRODUCTS, ZAVLO_PRODUCT_BY_ID, ZAVLO_COLLECTION_BY_ID);
    dispatch(fetchAllProducts());
  } else {
    const product = withoutShop({ ...(answered as ProductRecord), id });
    // It doesn't say of which location its stock is.
    const { quantity: _quantity, reserved_quantity: _reserved, ...saved } = product;
    products.saved(id, saved);
    dispatch(addProduct(product));
  }
  refreshAround();
}

export function forgetDeletedProducts(...ids: number[]): void {
  products.deleted(...ids);
  dispatch(removeProducts(ids));
  refreshAround();
  refreshOfferCounts();
}

/** A product is saved with its collections by name: under an old one it would make a new collection. */
const renewCollectionsOf = (renew: (tags: Collection[]) => Collection[]) =>
  queryCache.setQueriesData<{ product: ProductRecord }>(
    { queryKey: [ZAVLO_PRODUCT_BY_ID] },
    (kept) => kept && { product: { ...kept.product, tags: kept.product.tags && renew(listOf(kept.product.tags)) } },
  );

/** To be called after every change of collections, with all of them where the answer holds them. */
export function refreshCollections(answered?: unknown): void {
  if (Array.isArray(answered)) {
    const tags = resolveTagsFromApi(answered as Collection[]);
    dispatch(setTags(tags));
    renewCollectionsOf((known) => known.flatMap(({ id }) => tags[id] ?? []));
  } else dispatch(fetchAllTags());
  refreshQueries(ZAVLOPRODUCTAGS, ZAVLO_COLLECTION_BY_ID, ZAVLOPRODUCTS, ZAVLO_PRODUCT_BY_ID, ZAVLO_PRODUCT_VARIATION_BY_ID);
}

/** After a collection was given other products: those that left it do so at once, new ones come with the next answer. */
export function refreshFilledCollection(id: number, products: readonly (number | string)[]): void {
  const left = new Set(products.map(Number));
  queryCache.setQueriesData<{ collection: Collection }>(
    { queryKey: queryKey(ZAVLO_COLLECTION_BY_ID, { id }) },
    (kept) => kept && { collection: { ...kept.collection, products: listOf(kept.collection.products).filter((product) => left.has(product.id)) } },
  );
  refreshCollections();
}

export function forgetDeletedCollection(id: number): void {
  collections.deleted(id);
  dispatch(removeTag(id));
  renewCollectionsOf((known) => known.filter((tag) => tag.id !== id));
  refreshQueries(ZAVLOPRODUCTS, ZAVLO_PRODUCT_BY_ID, ZAVLO_PRODUCT_VARIATION_BY_ID, ZAVLO_DISCOUNTS_BY_ID_ITEMS, ZAVLO_COUPON_BY_ID_ITEMS);
  refreshOfferCounts();
}

type Kept = { at: number; product: ProductRecord | undefined }[];
const keptIn = <Data>(
  key: readonly unknown[],
  productIn: (data: Data) => ProductRecord | undefined,
  timeOf: (data: Data) => number | undefined = () => undefined,
): Kept =>
  queryCache
    .getQueryCache()
    .findAll({ queryKey: key })
    .flatMap(({ state: { data, dataUpdatedAt } }) =>
      data === undefined ? [] : [{ at: timeOf(data as Data) ?? dataUpdatedAt, product: productIn(data as Data) }],
    );
const newestOf = (id: number, kept: Kept) => kept.filter(({ product }) => idOf(product?.id) === id).sort((one, other) => other.at - one.at)[0]?.product;

const wholeProducts = (): Kept => [
  ...keptIn<{ product: ProductRecord }>([ZAVLO_PRODUCT_BY_ID], ({ product }) => product),
  ...keptIn<{ product_variations: ProductVariationRecord }>([ZAVLO_PRODUCT_VARIATION_BY_ID], ({ product_variations }) => product_variations.product),
];

/** Ends when no product in view is being reloaded: a save that sends back all of it would undo what is just coming. */
export const whenRefreshed = () =>
  Promise.all(
    [ZAVLO_PRODUCT_BY_ID, ZAVLO_PRODUCT_VARIATION_BY_ID].flatMap((name) =>
      queryCache
        .getQueryCache()
        .findAll({ queryKey: [name], fetchStatus: 'fetching' })
        .map((query) => query.fetch().catch(() => undefined)),
    ),
  );

/** The newest that is known of a product with its variations, for a save that sends back all of it. */
export const newestWhole = (id: number) => newestOf(id, wholeProducts());

/**
 * The newest that is known of a product's own fields, for a save that sends back some of them: a row that was loaded long ago would bring
 * an old price back, and so would a product that was looked at before its list was reloaded.
 */
export const newestKept = (id: number) =>
  newestOf(id, [
    ...wholeProducts(),
    ...keptIn<InfiniteData<ProductsPage>>(
      [ZAVLOPRODUCTS],
      ({ pages }) => pages.flatMap((page) => listOf(page.products.data)).find((row) => idOf(row.id) === id),
      // All its rows are at least as new as the first page; a further page makes them no newer.
      ({ pages }) => pages[0]?.at,
    ),
  ]);
