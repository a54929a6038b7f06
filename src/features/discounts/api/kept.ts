import type { InfiniteData } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { refreshPrices, refreshProducts } from '@/features/products/public';
import { keptRecords } from '@/services/keptRecords';
import { queryCache } from '@/services/queryCache';
import { queryKey } from '@/services/queryKey';
import { problemOf } from '@/services/rest';
import { readOfferItem, type OfferItem } from '../logic/items';
import type { CouponRecord, DiscountItem, DiscountItemsPage, DiscountRecord, OfferKind } from '../types';

const { ZAVLO_COUPON_BY_ID, ZAVLO_COUPON_BY_ID_ITEMS, ZAVLO_COUPONS, ZAVLO_DISCOUNTS, ZAVLO_DISCOUNTS_BY_ID, ZAVLO_DISCOUNTS_BY_ID_ITEMS } = QUERY_KEYS;
const offers = {
  discount: keptRecords<DiscountRecord>({ record: { key: ZAVLO_DISCOUNTS_BY_ID, field: 'discounts' }, lists: [ZAVLO_DISCOUNTS] }),
  coupon: keptRecords<CouponRecord>({ record: { key: ZAVLO_COUPON_BY_ID, field: 'coupon' }, lists: [ZAVLO_COUPONS] }),
};
const itemLists = { discount: ZAVLO_DISCOUNTS_BY_ID_ITEMS, coupon: ZAVLO_COUPON_BY_ID_ITEMS };

/** With the products, what each offer covers is loaded again. A discount makes their prices, a coupon doesn't. */
const refreshCovered = (kind: OfferKind) => (kind === 'discount' ? refreshPrices() : refreshProducts());

/** To be called after a discount or coupon was made, also after a try whose answer was lost: without an id only the lists change. */
export function refreshOffers(kind: OfferKind, id?: number): void {
  offers[kind].saved(id);
  refreshCovered(kind);
}

/** The same for one that is shown, which stays locked meanwhile: ends once its items have come, or could not be had. */
export function reloadOffer(kind: OfferKind, id: number): Promise<void> {
  refreshOffers(kind, id);
  return queryCache.invalidateQueries({ queryKey: queryKey(itemLists[kind], { id }) }, { cancelRefetch: false });
}

/** Tells once it was loaded again: what a change didn't find may also be one of the products. */
export async function isOfferGone(kind: OfferKind, id: number): Promise<boolean> {
  const one = { queryKey: queryKey(kind === 'coupon' ? ZAVLO_COUPON_BY_ID : ZAVLO_DISCOUNTS_BY_ID, { id }) };
  await queryCache.refetchQueries(one, { cancelRefetch: false });
  return queryCache
    .getQueryCache()
    .findAll(one)
    .some(({ state }) => problemOf(state.error).kind === 'gone');
}

/** Items that were removed leave the list at once. */
export function forgetRemovedItems(kind: OfferKind, id: number, removed: readonly OfferItem[]): void {
  const isGone = (item: DiscountItem) => removed.some((one) => one.id === readOfferItem(item).id);
  queryCache.setQueriesData<InfiniteData<DiscountItemsPage>>(
    { queryKey: queryKey(itemLists[kind], { id }) },
    (kept) =>
      kept && {
        ...kept,
        pages: kept.pages.map((page) => ({ ...page, total: page.total && page.total - removed.length, data: page.data.filter((item) => !isGone(item)) })),
      },
  );
  refreshOffers(kind, id);
}

export function forgetDeletedOffer(kind: OfferKind, id: number | undefined): void {
  if (id === undefined) return;
  offers[kind].deleted(id);
  refreshCovered(kind);
}
