import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    EXPENSE_CATEGORIES: AnyParams;
    EXPENSES: AnyParams;
    EXPENSE_CATEGORY: AnyParams;
    EXPENSE: AnyParams;
  }
}

export const routes: AreaRoutes = {};
