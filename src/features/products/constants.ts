import { queryText } from '@/utils/url';
import type { ActivityStatus } from './types';

/** What is said while one product is loaded, or when none comes. */
export const productTexts = {
  loading: 'Fetching product...',
  gone: 'Product no longer exists or not available in current logged in location',
  failed: 'An error occured while fetching products',
};

export const PRODUCT_STATUS_UNPUBLISHED = 0;
export const PRODUCT_STATUS_PUBLISHED = 1;

/** The size of a page of products; a list with fewer rows is whole. */
export const PRODUCT_LIST_PAGINATION_LIMIT = 10;
/** The size of a page of the stock ledger. */
export const STOCK_LEDGER_PAGINATION_LIMIT = 15;

/** What the product form is opened for. */
export const SCREEN_ADD_PRODUCT = 'SCREEN_ADD_PRODUCT';
export const SCREEN_EDIT_PRODUCT = 'SCREEN_EDIT_PRODUCT';
/** What the item picker hands back to a collection. */
export const NAVIGATION_RETURN_ACTION_SELECT_PRODUCT = 'products/NAVIGATION_RETURN_ACTION_SELECT_PRODUCT';

export const UI_STATE_FETCHING_PRODUCTS = 'orders/UI_STATE_FETCHING_PRODUCTS';
export const UI_STATE_FETCHING_PRODUCTS_DONE = 'orders/UI_STATE_FETCHING_PRODUCTS_DONE';

/** The back end's name for an order that moved stock. */
export const LEDGER_SOURCE_ORDER = 'App\\Order';

/** What a product is sold by. */
export const product_units = [
  'pc',
  'box',
  'pack',
  'pair',
  'bag',
  'cm',
  'dz',
  'ft',
  'g',
  'in',
  'kg',
  'km',
  'lb',
  'mg',
  'yard',
  'portion',
  'bowl',
  'bottle',
  'plate',
  'carton',
].map((unit) => ({ label: unit, value: unit }));

type Id = number | string;
const newestFirst = { orderByField: 'created_at', orderBy: 'desc' };
const at = (locationId: Id | undefined) => `location_id=${locationId ?? ''}`;

/** A parameter that is named without a value takes its default away. */
export const GET_PRODUCTS_URL = (parameters: object = {}) => `v2/products?${queryText({ limit: 10, page: 1, ...newestFirst, ...parameters })}`;
export const GET_PRODUCT_URL = (id: Id, locationId?: Id) => `v2/products/${id}?${at(locationId)}`;
export const ADD_PRODUCT_URL = () => 'products';
export const UPDATE_PRODUCT_URL = (id: Id) => `products/${id}`;
export const REMOVE_PRODUCT_URL = (id: Id) => `products/${id}`;
export const UPDATE_PRODUCT_STOCK_URL = (id: Id, locationId?: Id) => `products/${id}/stock?${at(locationId)}`;
export const GET_PRODUCT_VARIATION_URL = (id: Id, locationId?: Id) => `product_variations/${id}?${at(locationId)}`;

export const GET_TAGS_URL = (parameters: object = {}) => `v2/tags?${queryText({ ...newestFirst, ...parameters })}`;
export const GET_TAG_BY_ID_URL = (id: Id) => `tags/${id}`;
export const ADD_TAG_URL = () => 'tags';
export const UPDATE_TAG_URL = (id: Id) => `tags/${id}`;
export const REMOVE_TAG_URL = (id: Id) => `tags/${id}`;

export const FETCH_PRODUCT_HISTORIES_URL = (id: Id, parameters: object) => `products/${id}/histories?${queryText(parameters)}`;
export const FETCH_PRODUCT_HISTORY_LEDGER_SUMMARY_URL = (id: Id, parameters: object) => `products/${id}/histories/summary?${queryText(parameters)}`;
export const FETCH_PRODUCT_VARIATION_HISTORIES_URL = (id: Id, parameters: object) => `product_variations/${id}/histories?${queryText(parameters)}`;
export const FETCH_PRODUCT_VARIATION_HISTORY_LEDGER_SUMMARY_URL = (id: Id, parameters: object) =>
  `product_variations/${id}/histories/summary?${queryText(parameters)}`;

/** The kinds of a product's activities, and the word for each in paths and texts. */
export const ACTIVITY_WORDS: Record<ActivityStatus, string> = {
  product_added: 'added',
  product_removed: 'removed',
  product_sold: 'sold',
  product_returned: 'returned',
};
export const FETCH_PRODUCT_ACTIVITY_LOG_BY_STATUS_URL = (id: Id, word: string, locationId?: Id) => `products/${id}/activities/${word}?${at(locationId)}`;
