import { internalAPIResource, Request } from '@/services/rest';
import { fetchOver } from '@/state/sliceRecords';
import { acceptedAnswer, holding } from '@/utils/answer';
import {
  ACTIVITY_WORDS,
  ADD_PRODUCT_URL,
  ADD_TAG_URL,
  FETCH_PRODUCT_ACTIVITY_LOG_BY_STATUS_URL,
  FETCH_PRODUCT_HISTORIES_URL,
  FETCH_PRODUCT_HISTORY_LEDGER_SUMMARY_URL,
  FETCH_PRODUCT_VARIATION_HISTORIES_URL,
  FETCH_PRODUCT_VARIATION_HISTORY_LEDGER_SUMMARY_URL,
  GET_PRODUCT_URL,
  GET_PRODUCT_VARIATION_URL,
  GET_PRODUCTS_URL,
  GET_TAG_BY_ID_URL,
  GET_TAGS_URL,
  REMOVE_PRODUCT_URL,
  REMOVE_TAG_URL,
  UPDATE_PRODUCT_STOCK_URL,
  UPDATE_PRODUCT_URL,
  UPDATE_TAG_URL,
} from '../constants';
import { resolveTagsFromApi } from '../state/selectors';
import type {
  ActivityStatus,
  Collection,
  CollectionsPage,
  ProductActivityPage,
  ProductChanges,
  ProductRecord,
  ProductsPage,
  ProductVariationRecord,
  StockChangeRequest,
  StockLedgerPage,
  StockLedgerSummary,
} from '../types';

type Id = number | string;
export interface ProductAnswer {
  product?: ProductRecord;
}

/** Gives an answer that holds the record called `name`. */
const fetchRecord = async <Name extends string, Value extends object>(name: Name, path: string, signal?: AbortSignal) =>
  holding(name, await internalAPIResource().get<Record<Name, Value> | null>(path, { signal }));

export const fetchAllProducts = (parameters: object, signal?: AbortSignal) => internalAPIResource().get<ProductsPage>(GET_PRODUCTS_URL(parameters), { signal });
// These two give an operation, for a query to run.
export const fetchProductById = (id: Id, locationId?: Id, signal?: AbortSignal) => () =>
  fetchRecord<'product', ProductRecord>('product', GET_PRODUCT_URL(id, locationId), signal);
export const fetchProductVariationById = (id: Id, locationId?: Id, signal?: AbortSignal) => () =>
  fetchRecord<'product_variations', ProductVariationRecord>('product_variations', GET_PRODUCT_VARIATION_URL(id, locationId), signal);

/** Every collection of the shop. */
export const fetchAllTags = (parameters: object = {}, signal?: AbortSignal) => internalAPIResource().get<CollectionsPage>(GET_TAGS_URL(parameters), { signal });
/** The same as the slice keeps them. What was saved or deleted while the answer was on its way holds over it. */
export const fetchCollections = (signal: AbortSignal) =>
  fetchOver(
    ({ products }) => products.tags,
    async () => {
      const { tags } = acceptedAnswer(await fetchAllTags({}, signal));
      if (!Array.isArray(tags)) throw new Error('The answer holds no collections');
      return resolveTagsFromApi(tags);
    },
  );
export const fetchTagById = (id: Id, signal?: AbortSignal) => fetchRecord<'collection', Collection>('collection', GET_TAG_BY_ID_URL(id), signal);

/** The ledger of a product, or of a variation by its id. */
interface LedgerParameters {
  product_id: Id;
  [other: string]: unknown;
}
export const getProductHistoriesAPI = ({ product_id, ...parameters }: LedgerParameters, signal?: AbortSignal) =>
  internalAPIResource().get<StockLedgerPage>(FETCH_PRODUCT_HISTORIES_URL(product_id, parameters), { signal });
export const getProductVariationHistoriesAPI = ({ product_id, ...parameters }: LedgerParameters, signal?: AbortSignal) =>
  internalAPIResource().get<StockLedgerPage>(FETCH_PRODUCT_VARIATION_HISTORIES_URL(product_id, parameters), { signal });
export const getProductHistoryLedgerSummaryAPI = ({ product_id, ...parameters }: LedgerParameters, signal?: AbortSignal) =>
  fetchRecord<'product_history', StockLedgerSummary>('product_history', FETCH_PRODUCT_HISTORY_LEDGER_SUMMARY_URL(product_id, parameters), signal);
export const getProductVariationHistoryLedgerSummaryAPI = ({ product_id, ...parameters }: LedgerParameters, signal?: AbortSignal) =>
  fetchRecord<'summary', StockLedgerSummary>('summary', FETCH_PRODUCT_VARIATION_HISTORY_LEDGER_SUMMARY_URL(product_id, parameters), signal);

export const fetchActivities = (productId: Id, status: ActivityStatus, locationId?: Id, signal?: AbortSignal) =>
  internalAPIResource().get<ProductActivityPage>(FETCH_PRODUCT_ACTIVITY_LOG_BY_STATUS_URL(productId, ACTIVITY_WORDS[status], locationId), { signal });

// All that follow change something. Saved is what comes back as `product`.
export const addProductAPI = (product: ProductChanges) => internalAPIResource().post<ProductAnswer | null>(ADD_PRODUCT_URL(), product);
/** Fields that are left out stay as they are. */
export const changeProduct = (id: Id, changes: ProductChanges) => internalAPIResource().put<ProductAnswer | null>(UPDATE_PRODUCT_URL(id), changes);
/** The whole product. Nothing uses it so far. */
export const updateProductAPI = (product: ProductChanges & { id: number }) => changeProduct(product.id, product);
export const deleteProductAPI = (id: Id) => Request.delete<{ success?: boolean }>({ path: REMOVE_PRODUCT_URL(id) });
/** For many products at once, of which is told once. */
export const deleteOneOfManyProducts = (id: Id) => internalAPIResource().delete<{ success?: boolean } | null>(REMOVE_PRODUCT_URL(id));
/** The location and the product stand in the address and in the body. */
export const updateProductStockAPI = (change: StockChangeRequest) =>
  internalAPIResource().patch<unknown>(UPDATE_PRODUCT_STOCK_URL(change.id, change.location_id), change);

/** Done when `status` says "success"; `tags` are then all collections. */
type CollectionsAnswer = Partial<CollectionsPage> | null;
export const addCollectionAPI = (collection: { tag: string }) => internalAPIResource().post<CollectionsAnswer>(ADD_TAG_URL(), collection);
export const renameCollection = (id: Id, tag: string) => internalAPIResource().put<CollectionsAnswer>(UPDATE_TAG_URL(id), { tag });
/** `products` are the ids of all that the collection is to hold. */
export const updateCollection = (collection: { id: number; tag: string; products: (number | string)[] }) =>
  internalAPIResource().put<unknown>(UPDATE_TAG_URL(collection.id), collection);
export const deleteCollectionAPI = (id: Id) => internalAPIResource().delete<{ status?: string } | null>(REMOVE_TAG_URL(id));
