import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { NAVIGATION_RETURN_ACTION_SELECT_PRODUCT } from './constants';
import type { Collection } from './types';

declare module '@/navigation/core/params' {
  interface RouteParams {
    PRODUCTS: undefined;
    PRODUCT_DETAILS: { id: number };
    COLLECTION_DETAILS: {
      id: number;
      /** Handed back by the item picker: all products that the collection is to hold, by their ids. Both are null once they were applied. */
      type?: typeof NAVIGATION_RETURN_ACTION_SELECT_PRODUCT | null;
      data?: Record<string, { id: number }> | null;
    };
    /** Chooses the collections of the product in the form; these are ticked from the start, by their ids. */
    SELECT_TAGS: { productTags?: Record<string, Collection> };
  }
}

export const routes = {
  [ROUTES.PRODUCTS]: lazy(() => import('./list')),
  [ROUTES.PRODUCT_DETAILS]: lazy(() => import('./detail')),
  [ROUTES.COLLECTION_DETAILS]: lazy(() => import('./collections/detail')),
  [ROUTES.SELECT_TAGS]: lazy(() => import('./collections/select')),
} satisfies AreaRoutes;
