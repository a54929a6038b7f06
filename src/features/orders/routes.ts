import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    ORDERS: AnyParams;
    ADD_INVOICE_NOTE: AnyParams;
    EDIT_INVOICE_NOTE: AnyParams;
    INVOICE_NOTE: AnyParams;
    ORDER_DETAILS: AnyParams;
  }
}

export const routes: AreaRoutes = {};
