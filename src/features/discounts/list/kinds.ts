import { navigateToRoute } from '@/navigation/core/navigate';
import { useCoupons, useDiscounts } from '../api/queries';
import { ITEM_TYPE_COUPON, ITEM_TYPE_DISCOUNT, SCREEN_ADD_COUPON, SCREEN_ADD_DISCOUNT } from '../constants';

/** In what the two lists differ. */
export const kinds = {
  discount: {
    name: 'discounts',
    useOffers: useDiscounts,
    itemType: ITEM_TYPE_DISCOUNT,
    searchPlaceholder: 'Search Discounts',
    loadingText: { title: 'Fetching discounts...', body: 'Please wait while we fetch all your discounts..' },
    none: (status: string) => [`${status} Discounts Empty`, 'Create your first discount on products'],
    addTitle: 'Create Discount',
    add: () => navigateToRoute('DISCOUNT', { action: SCREEN_ADD_DISCOUNT }),
  },
  coupon: {
    name: 'coupons',
    useOffers: useCoupons,
    itemType: ITEM_TYPE_COUPON,
    searchPlaceholder: 'Search Coupons',
    loadingText: { title: 'Fetching coupons...', body: 'Please wait while we fetch all your coupons...' },
    none: () => ['You have no coupons yet', 'Create your first coupon code'],
    addTitle: 'Add Coupon',
    add: () => navigateToRoute('COUPON', { action: SCREEN_ADD_COUPON }),
  },
} as const;
