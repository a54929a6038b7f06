import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { ITEM_TYPE_COUPON, ITEM_TYPE_DISCOUNT, NAVIGATION_RETURN_ACTION_SELECT_DISCOUNT_ITEM, SCREEN_ADD_COUPON, SCREEN_ADD_DISCOUNT } from './constants';

type ItemType = typeof ITEM_TYPE_DISCOUNT | typeof ITEM_TYPE_COUPON;
/** What the selection of items hands back. */
interface ReturnedItems {
  type: typeof NAVIGATION_RETURN_ACTION_SELECT_DISCOUNT_ITEM;
  data: { selectedProducts: number[]; selectedCollections: number[]; selectedVariations: number[] };
}

declare module '@/navigation/core/params' {
  interface RouteParams {
    DISCOUNTS: undefined;
    DISCOUNT:
      | { action?: typeof SCREEN_ADD_DISCOUNT | ReturnedItems | null; /** Only a link or a push sets it. */ isFirstSignInAddDiscount?: boolean }
      | undefined;
    COUPON: { action?: typeof SCREEN_ADD_COUPON | ReturnedItems | null; /** Only a link or a push sets it. */ isFirstSignInAddCoupon?: boolean } | undefined;
    /** Only a link opens it, which brings all of this as texts. */
    SELECT_DISCOUNT_ITEM:
      | { item_type?: ItemType; products?: number[]; collections?: number[]; variations?: number[]; callerRoute?: 'DISCOUNT' | 'COUPON' }
      | undefined;
    DISCOUNT_ITEM_DETAILS: { id: number; item_type: ItemType };
  }
}

export const routes = {
  [ROUTES.DISCOUNTS]: lazy(() => import('./list')),
  [ROUTES.DISCOUNT]: lazy(() => import('./form/Discount')),
  [ROUTES.COUPON]: lazy(() => import('./form/AddCoupon')),
  [ROUTES.DISCOUNT_ITEM_DETAILS]: lazy(() => import('./details')),
  [ROUTES.SELECT_DISCOUNT_ITEM]: lazy(() => import('./selectItem')),
} satisfies AreaRoutes;
