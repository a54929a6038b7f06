import { orderedQueryText } from '@/utils/url';

/** Whether the screen of one shows a discount or a coupon. */
export const ITEM_TYPE_DISCOUNT = 'discount/item_type_discount';
export const ITEM_TYPE_COUPON = 'discount/item_type_coupon';

/** What the forms are opened for. */
export const SCREEN_ADD_DISCOUNT = 'SCREEN_ADD_DISCOUNT';
export const SCREEN_ADD_COUPON = 'SCREEN_ADD_COUPON';
/** With this the chosen items return to a form. */
export const NAVIGATION_RETURN_ACTION_SELECT_DISCOUNT_ITEM = 'discounts/SELECT_DISCOUNT_ITEM';

/** The size of every page. */
export const DISCOUNTS_PAGINATION_LIMIT = 10;

type Id = number | string;
const listText = (parameters: object) => orderedQueryText({ ...parameters, orderByField: 'created_at', orderBy: 'desc' });

export const GET_DISCOUNTS_URL = (parameters: object = {}) => `v2/1/discounts?${listText(parameters)}`;
export const GET_COUPONS_URL = (parameters: object = {}) => `v2/1/coupons?${listText(parameters)}`;
export const GET_DISCOUNT_BY_ID_URL = (id: Id, products = true) => `v2/discounts/${id}?products=${products}`;
export const GET_COUPON_BY_ID_URL = (id: Id, products = true) => `v2/coupons/${id}?products=${products}`;
export const GET_DISCOUNT_ITEMS_BY_ID_URL = (id: Id, parameters: object) => `v2/discounts/${id}/getItems?${listText(parameters)}`;
export const GET_COUPON_ITEMS_BY_ID_URL = (id: Id, parameters: object) => `v2/coupons/${id}/getItems?${listText(parameters)}`;
export const ADD_DISCOUNT_URL = () => 'v2/discounts';
export const ADD_COUPON_URL = () => 'v2/coupons';
export const DELETE_DISCOUNT_URL = (id: Id) => `v2/discounts/${id}`;
export const DELETE_COUPON_URL = (id: Id) => `v2/coupons/${id}`;
export const ADD_DISCOUNT_ITEM_URL = (id: Id) => `v2/discounts/${id}/add-item`;
export const ADD_COUPON_ITEM_URL = (id: Id) => `v2/coupons/${id}/add-item`;
export const REMOVE_DISCOUNT_ITEM_URL = (id: Id) => `v2/discounts/${id}/remove-item`;
export const REMOVE_COUPON_ITEM_URL = (id: Id) => `v2/coupons/${id}/remove-item`;
