import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    SHIPPING: AnyParams;
    SHIPPING_TYPE: AnyParams;
    DELIVERY_COMPANIES: AnyParams;
    DELIVERY_COMPANY: AnyParams;
  }
}

export const routes: AreaRoutes = {};
