import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { SCREEN_ADD_EXPENSE, SCREEN_ADD_EXPENSE_CATEGORY, SCREEN_EDIT_EXPENSE, SCREEN_EDIT_EXPENSE_CATEGORY } from './constants';

declare module '@/navigation/core/params' {
  interface RouteParams {
    EXPENSES: undefined;
    EXPENSE_CATEGORIES: undefined;
    /** Without parameters each of these adds one. */
    EXPENSE: { action: typeof SCREEN_ADD_EXPENSE | typeof SCREEN_EDIT_EXPENSE; id?: number } | undefined;
    EXPENSE_CATEGORY: { action: typeof SCREEN_ADD_EXPENSE_CATEGORY | typeof SCREEN_EDIT_EXPENSE_CATEGORY; id?: number } | undefined;
  }
}

export const routes = {
  [ROUTES.EXPENSES]: lazy(() => import('./list')),
  [ROUTES.EXPENSE_CATEGORIES]: lazy(() => import('./list/CategoriesAlone')),
  [ROUTES.EXPENSE]: lazy(() => import('./form')),
  [ROUTES.EXPENSE_CATEGORY]: lazy(() => import('./categoryForm')),
} satisfies AreaRoutes;
