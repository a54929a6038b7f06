import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    TAX_TYPES: AnyParams;
    TAX_TYPE: AnyParams;
  }
}

export const routes: AreaRoutes = {};
