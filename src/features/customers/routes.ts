import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { SCREEN_ADD_CUSTOMER, SCREEN_EDIT_CUSTOMER } from './constants';
import type { CustomerFormProps } from './types';

declare module '@/navigation/core/params' {
  interface RouteParams {
    CUSTOMERS: undefined;
    CUSTOMER: {
      action: typeof SCREEN_ADD_CUSTOMER | typeof SCREEN_EDIT_CUSTOMER;
      /** The customer to edit. */
      id?: number;
      /** Opened from a conversation, to which a new customer's id returns when an order is to follow. */
      isForMessaging?: boolean;
      isForCreateOrder?: boolean;
      props?: CustomerFormProps;
    };
    CUSTOMER_DETAILS: { id: number };
    CREATE_CUSTOMER_GROUP: undefined;
    CUSTOMER_GROUP_DETAILS: { id: number };
    CUSTOMER_GROUP: { id: number };
  }
}

const group = lazy(() => import('./groups/detail'));

export const routes = {
  [ROUTES.CUSTOMERS]: lazy(() => import('./list')),
  [ROUTES.CUSTOMER]: lazy(() => import('./form')),
  [ROUTES.CUSTOMER_DETAILS]: lazy(() => import('./detail')),
  [ROUTES.CREATE_CUSTOMER_GROUP]: lazy(() => import('./groups/create')),
  [ROUTES.CUSTOMER_GROUP_DETAILS]: group,
  [ROUTES.CUSTOMER_GROUP]: group,
} satisfies AreaRoutes;
