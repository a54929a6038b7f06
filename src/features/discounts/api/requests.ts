import { internalAPIResource } from '@/services/rest';
import type { Page } from '@/services/usePagedQuery';
import { holding } from '@/utils/answer';
import * as urls from '../constants';
import type { CouponRecord, CouponRequest, DiscountItemsPage, DiscountRecord, DiscountRequest, ItemChoice, ItemLists, OfferKind } from '../types';

type Id = number | string;
interface Done {
  success?: boolean;
}

// These give an operation, which serves a query and a worker alike. A page is the whole answer.
export const fetchAllDiscounts = (parameters?: object, signal?: AbortSignal) => () =>
  internalAPIResource().get<Page<DiscountRecord>>(urls.GET_DISCOUNTS_URL(parameters), { signal });
export const fetchAllCoupons = (parameters?: object, signal?: AbortSignal) => () =>
  internalAPIResource().get<Page<CouponRecord>>(urls.GET_COUPONS_URL(parameters), { signal });
export const fetchDiscountById =
  (id: Id, products = true, signal?: AbortSignal) =>
  async () =>
    holding('discounts', await internalAPIResource().get<{ discounts?: DiscountRecord }>(urls.GET_DISCOUNT_BY_ID_URL(id, products), { signal }));
export const fetchCouponById =
  (id: Id, products = true, signal?: AbortSignal) =>
  async () =>
    holding('coupon', await internalAPIResource().get<{ coupon?: CouponRecord }>(urls.GET_COUPON_BY_ID_URL(id, products), { signal }));
export const fetchDiscountItemsById = (id: Id, parameters: object, signal?: AbortSignal) => () =>
  internalAPIResource().get<DiscountItemsPage>(urls.GET_DISCOUNT_ITEMS_BY_ID_URL(id, parameters), { signal });
export const fetchCouponItemsById = (id: Id, parameters: object, signal?: AbortSignal) => () =>
  internalAPIResource().get<DiscountItemsPage>(urls.GET_COUPON_ITEMS_BY_ID_URL(id, parameters), { signal });

// These are sent at once.
export const createDiscount = (body: DiscountRequest) => internalAPIResource().post<Done & { discount?: DiscountRecord }>(urls.ADD_DISCOUNT_URL(), body);
/** The coupon comes back as `discount`. */
export const createCouponCode = (body: CouponRequest) => internalAPIResource().post<Done & { discount?: CouponRecord }>(urls.ADD_COUPON_URL(), body);

interface Change<Items> {
  type: OfferKind;
  id: Id;
  params: Items;
}
export const addNewItemsToDiscountOrCoupon = ({ type, id, params }: Change<ItemChoice>) =>
  internalAPIResource().post<Done>((type === 'coupon' ? urls.ADD_COUPON_ITEM_URL : urls.ADD_DISCOUNT_ITEM_URL)(id), params);
export const removeElement = ({ type, id, params }: Change<Partial<ItemLists>>) =>
  internalAPIResource().post<Done>((type === 'coupon' ? urls.REMOVE_COUPON_ITEM_URL : urls.REMOVE_DISCOUNT_ITEM_URL)(id), params);
export const deleteDiscountOrCoupon = ({ type, id }: Omit<Change<never>, 'params'>) =>
  internalAPIResource().delete<Done | null>((type === 'coupon' ? urls.DELETE_COUPON_URL : urls.DELETE_DISCOUNT_URL)(id));
