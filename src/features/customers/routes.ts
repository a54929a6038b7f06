import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    CUSTOMERS: AnyParams;
    CUSTOMER: AnyParams;
    CUSTOMER_DETAILS: AnyParams;
    CREATE_CUSTOMER_GROUP: AnyParams;
    CUSTOMER_GROUP_DETAILS: AnyParams;
    CUSTOMER_GROUP: AnyParams;
  }
}

export const routes: AreaRoutes = {};
