import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    DISCOUNTS: AnyParams;
    DISCOUNT: AnyParams;
    COUPON: AnyParams;
    SELECT_DISCOUNT_ITEM: AnyParams;
    DISCOUNT_ITEM_DETAILS: AnyParams;
  }
}

export const routes: AreaRoutes = {};
