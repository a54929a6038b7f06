/** What the order form is opened for. */
export const SCREEN_ADD_ORDER = 'SCREEN_ADD_ORDER';

export const UI_STATE_FETCHING_ORDERS_DONE = 'orders/UI_STATE_FETCHING_ORDERS_DONE';
