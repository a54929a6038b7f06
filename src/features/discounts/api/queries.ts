import { useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { queryKey } from '@/services/queryKey';
import { usePagedQuery, type Page } from '@/services/usePagedQuery';
import { useAppSelector } from '@/state/rootState';
import { recordsOf } from '@/utils/answer';
import { DISCOUNTS_PAGINATION_LIMIT as limit } from '../constants';
import { readOfferItem, type OfferItem } from '../logic/items';
import type { DiscountItemsPage, OfferFilters } from '../types';
import { fetchAllCoupons, fetchAllDiscounts, fetchCouponById, fetchCouponItemsById, fetchDiscountById, fetchDiscountItemsById } from './requests';

/** Discounts and coupons belong to the shop as a whole. */
const useStoreId = () => useAppSelector(({ settings }) => settings.store?.id);
const wholeAnswer = <Answer>(answer: Answer) => answer;

/** The newest first. */
export function useDiscounts(filters: OfferFilters) {
  return usePagedQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_DISCOUNTS, { ...filters, store_id: useStoreId() }),
    fetchPage: (page, signal) => fetchAllDiscounts({ ...filters, limit, page }, signal)(),
    pageOf: wholeAnswer,
    pageSize: limit,
  });
}

/** The newest first. */
export function useCoupons(filters: OfferFilters) {
  return usePagedQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_COUPONS, { ...filters, store_id: useStoreId() }),
    fetchPage: (page, signal) => fetchAllCoupons({ ...filters, limit, page }, signal)(),
    pageOf: wholeAnswer,
    pageSize: limit,
  });
}

export const useDiscount = (id: number | undefined, enabled = true) => useQuery({
  queryKey: queryKey(QUERY_KEYS.ZAVLO_DISCOUNTS_BY_ID, { id, store_id: useStoreId() }),
  queryFn: fetchDiscountById(id ?? '', false),
  enabled: enabled && id !== undefined,
});

export const useCoupon = (id: number | undefined, enabled = true) => useQuery({
  queryKey: queryKey(QUERY_KEYS.ZAVLO_COUPON_BY_ID, { id, store_id: useStoreId() }),
  queryFn: fetchCouponById(id ?? '', false),
  enabled: enabled && id !== undefined,
});

/** An answer that holds no list has to stay one without. */
const itemsPage = (answer: DiscountItemsPage): Page<OfferItem> =>
  (Array.isArray(answer.data) ? { ...answer, data: recordsOf(answer.data).map(readOfferItem) } : answer as unknown as Page<OfferItem>);

/** What a discount covers. The first answer's `total` counts it. */
export function useDiscountItems(id: number | undefined, enabled = true) {
  return usePagedQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_DISCOUNTS_BY_ID_ITEMS, { id }),
    fetchPage: (page, signal) => fetchDiscountItemsById(id ?? '', { limit, page }, signal)(),
    pageOf: itemsPage,
    pageSize: limit,
    enabled: enabled && id !== undefined,
  });
}

/** The same for a coupon. */
export function useCouponItems(id: number | undefined, enabled = true) {
  return usePagedQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_COUPON_BY_ID_ITEMS, { id }),
    fetchPage: (page, signal) => fetchCouponItemsById(id ?? '', { limit, page }, signal)(),
    pageOf: itemsPage,
    pageSize: limit,
    enabled: enabled && id !== undefined,
  });
}
