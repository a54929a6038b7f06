import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    PRODUCTS: AnyParams;
    PRODUCT_DETAILS: AnyParams;
    COLLECTION_DETAILS: AnyParams;
    SELECT_TAGS: AnyParams;
  }
}

export const routes: AreaRoutes = {};
