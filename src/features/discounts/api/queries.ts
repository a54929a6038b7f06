import { useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { queryKey } from '@/services/queryKey';
import { usePagedQuery, type Page } from '@/services/usePagedQuery';
import { useAppSelector } from '@/state/rootState';
import { getStoreId } from '@/state/settings/selectors';
import { recordsOf } from '@/utils/answer';
import { DISCOUNTS_PAGINATION_LIMIT as limit } from '../constants';
import { readOfferItem, type OfferItem } from '../logic/items';
import type { DiscountItemsPage, OfferFilters } from '../types';
import { fetchAllCoupons, fetchAllDiscounts, fetchCouponById, fetchCouponItemsById, fetchDiscountById, fetchDiscountItemsById } from './requests';

/** Discounts and coupons belong to the shop as a whole. */
const useStoreId = () => useAppSelector(getStoreId);

type Fetch<Answer> = (parameters: object, signal: AbortSignal) => () => Promise<Answer>;

function useOffers<Row extends { id: number }>(name: string, fetch: Fetch<Page<Row>>, filters: OfferFilters) {
  return usePagedQuery({
    queryKey: queryKey(name, { ...filters, store_id: useStoreId() }),
    fetchPage: (page, signal) => fetch({ ...filters, limit, page }, signal)(),
    pageOf: (answer) => answer,
    pageSize: limit,
  });
}
/** The newest first, as are coupons. */
export const useDiscounts = (filters: OfferFilters) => useOffers(QUERY_KEYS.ZAVLO_DISCOUNTS, fetchAllDiscounts, filters);
export const useCoupons = (filters: OfferFilters) => useOffers(QUERY_KEYS.ZAVLO_COUPONS, fetchAllCoupons, filters);

type Options<Id extends string> = Record<Id, number | undefined> & { enabled?: boolean };

export const useDiscount = ({ discount_id: id, enabled = true }: Options<'discount_id'>) =>
  useQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_DISCOUNTS_BY_ID, { id, store_id: useStoreId() }),
    queryFn: ({ signal }) => fetchDiscountById(id ?? '', false, signal)(),
    enabled: enabled && id !== undefined,
    retry: 1,
  });

export const useCoupon = ({ coupon_id: id, enabled = true }: Options<'coupon_id'>) =>
  useQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_COUPON_BY_ID, { id, store_id: useStoreId() }),
    queryFn: ({ signal }) => fetchCouponById(id ?? '', false, signal)(),
    enabled: enabled && id !== undefined,
    retry: 1,
  });

/** An answer that holds no list has to stay one without. */
const itemsPage = (answer: DiscountItemsPage): Page<OfferItem> =>
  Array.isArray(answer.data) ? { ...answer, data: recordsOf(answer.data).map(readOfferItem) } : (answer as unknown as Page<OfferItem>);

function useItems(name: string, fetch: typeof fetchDiscountItemsById, id: number | undefined, enabled = true) {
  return usePagedQuery({
    queryKey: queryKey(name, { id }),
    fetchPage: (page, signal) => fetch(id ?? '', { limit, page }, signal)(),
    pageOf: itemsPage,
    pageSize: limit,
    enabled: enabled && id !== undefined,
  });
}
/** What a discount covers, and below a coupon. The first answer's `total` counts it. */
export const useDiscountItems = ({ discount_id, enabled }: Options<'discount_id'>) =>
  useItems(QUERY_KEYS.ZAVLO_DISCOUNTS_BY_ID_ITEMS, fetchDiscountItemsById, discount_id, enabled);
export const useCouponItems = ({ coupon_id, enabled }: Options<'coupon_id'>) =>
  useItems(QUERY_KEYS.ZAVLO_COUPON_BY_ID_ITEMS, fetchCouponItemsById, coupon_id, enabled);
