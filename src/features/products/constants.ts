export const UI_STATE_FETCHING_PRODUCTS_DONE = 'orders/UI_STATE_FETCHING_PRODUCTS_DONE';
export const PRODUCT_STATUS_UNPUBLISHED = 0;

export const ADD_PRODUCT_URL = () => 'products';
export const GET_TAGS_URL = () => 'v2/tags?orderByField=created_at&orderBy=desc';
