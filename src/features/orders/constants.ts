import { queryText } from '@/utils/url';

/** What the order form is opened for. */
export const SCREEN_ADD_ORDER = 'SCREEN_ADD_ORDER';

export const UI_STATE_FETCHING_ORDERS_DONE = 'orders/UI_STATE_FETCHING_ORDERS_DONE';

/** The size of every page of orders. */
export const ORDERS_LIST_PAGINATION_LIMIT = 10;

export const GET_ORDERS_URL = (parameters: object = {}) => `orders?${queryText({ limit: ORDERS_LIST_PAGINATION_LIMIT, page: 1, ...parameters })}`;
