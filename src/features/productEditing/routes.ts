import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    PRODUCT: AnyParams;
    ADD_PRODUCT_VARIATION: AnyParams;
    PRODUCT_VARIATION: AnyParams;
    VIEW_PRODUCT_VARIATION: AnyParams;
    PRODUCT_VARTIATIONS_DETAILS: AnyParams;
    VIEW_PRODUCT_HISTORY: AnyParams;
    RESERVED_QUANTITY: AnyParams;
    VIEW_PRODUCT_ACTIVITY_LOG: AnyParams;
    PRODUCT_STOCK_CHANGE_SUCCESS: AnyParams;
  }
}

export const routes: AreaRoutes = {};
