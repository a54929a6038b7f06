import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    ORDER: AnyParams;
    SELECT_ITEM: AnyParams;
    SELECT_CUSTOMER: AnyParams;
    SELECT_SHIPPING_FEE: AnyParams;
    SELECT_TAXES: AnyParams;
    ORDER_SUCCESS: AnyParams;
    UPDATE_ORDER_SHIPPING_INFO: AnyParams;
    RECORD_PAYMENT: AnyParams;
  }
}

export const routes: AreaRoutes = {};
