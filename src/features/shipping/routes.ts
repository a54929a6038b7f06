import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { SCREEN_ADD_SHIPPING_TYPE, SCREEN_EDIT_SAMPLE_SHIPPING_TYPE, SCREEN_EDIT_SHIPPING_TYPE } from './constants';

declare module '@/navigation/core/params' {
  interface RouteParams {
    SHIPPING: undefined;
    /** Without parameters it adds one. */
    SHIPPING_TYPE:
      | {
          action: typeof SCREEN_ADD_SHIPPING_TYPE | typeof SCREEN_EDIT_SHIPPING_TYPE | typeof SCREEN_EDIT_SAMPLE_SHIPPING_TYPE;
          /** The shipping type, or the sample, to start from. */
          id?: number;
          /** Opened from the list of steps to the website. */
          onboarding_completion_task?: boolean;
        }
      | undefined;
    DELIVERY_COMPANIES: undefined;
    /** A link brings the id as a text, and it is sent on as it came. */
    DELIVERY_COMPANY: { id: number | string };
  }
}

export const routes = {
  [ROUTES.SHIPPING]: lazy(() => import('./list')),
  [ROUTES.SHIPPING_TYPE]: lazy(() => import('./form')),
  [ROUTES.DELIVERY_COMPANIES]: lazy(() => import('./logistics')),
  [ROUTES.DELIVERY_COMPANY]: lazy(() => import('./logistics/RequestPickup')),
} satisfies AreaRoutes;
