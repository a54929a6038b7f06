import { convertToqueryParams } from '@/utils/url';

export const UI_STATE_FETCHING_PRODUCTS_DONE = 'orders/UI_STATE_FETCHING_PRODUCTS_DONE';
export const PRODUCT_STATUS_UNPUBLISHED = 0;

export const GET_PRODUCTS_URL = (parameters: object = {}) =>
  `v2/products?${convertToqueryParams({ limit: 10, page: 1, orderByField: 'created_at', orderBy: 'desc', ...parameters })}`;
export const ADD_PRODUCT_URL = () => 'products';
export const GET_TAGS_URL = () => 'v2/tags?orderByField=created_at&orderBy=desc';

/** What the product form is opened for. */
export const SCREEN_ADD_PRODUCT = 'SCREEN_ADD_PRODUCT';
