import { ROUTES } from '@/constants/routes';
import type { SCREEN_ADD_ORDER, SCREEN_EDIT_ORDER } from '@/features/orders/constants';
import type { OrderAddress } from '@/features/orders/types';
import type { NAVIGATION_RETURN_ACTION_SELECT_PRODUCT } from '@/features/products/constants';
import type { ProductRecord } from '@/features/products/types';
import type { TaxType } from '@/features/taxes/types';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { OrderAction, OrderLines, OrderSuccessParams } from './types';

declare module '@/navigation/core/params' {
  interface RouteParams {
    ORDER: {
      /** Missing for a new sale when a link opens the form. */
      action?: typeof SCREEN_ADD_ORDER | typeof SCREEN_EDIT_ORDER;
      /** The order to edit. */
      id?: number;
      /** Opened on a merchant's first steps, which the first sale ends. */
      isFirstSignIn?: boolean;
      /** Opened from a conversation, for its customer; the created order returns there. */
      callerRoute?: 'MESSAGE_CHAT';
      customer_details?: { customer_id: number };
      /** Handed back by a picker. The form clears it once the lines were taken over. */
      orderAction?: OrderAction | null;
    };
    /** Returns the chosen items to `callerRoute`: to the order form as `orderAction`, to a conversation as `action`, to a collection as `type` and `data`. */
    SELECT_ITEM:
      | { callerRoute?: 'ORDER' | 'MESSAGE_CHAT'; items?: OrderLines }
      | { callerRoute: 'COLLECTION_DETAILS'; items: Record<string, ProductRecord>; navigationReturnAction: typeof NAVIGATION_RETURN_ACTION_SELECT_PRODUCT };
    /** Returns to the order form, or to the conversation that opened it. `isForCreateOrder` goes back there as it came. */
    SELECT_CUSTOMER: { callerRoute: 'MESSAGE_CHAT'; isForCreateOrder?: boolean } | undefined;
    SELECT_SHIPPING_FEE: undefined;
    SELECT_TAXES: { taxes?: Record<string, TaxType> };
    ORDER_SUCCESS: OrderSuccessParams | undefined;
    UPDATE_ORDER_SHIPPING_INFO: { id: number; shippingDetails?: OrderAddress };
    RECORD_PAYMENT: { id: number; customer_id?: number | null; transaction_method?: string | null };
  }
}

export const routes = {
  [ROUTES.ORDER]: lazy(() => import('./form')),
  [ROUTES.SELECT_ITEM]: lazy(() => import('./pickers/items')),
  [ROUTES.SELECT_CUSTOMER]: lazy(() => import('./pickers/SelectCustomer')),
  [ROUTES.SELECT_SHIPPING_FEE]: lazy(() => import('./pickers/SelectShippingFee')),
  [ROUTES.SELECT_TAXES]: lazy(() => import('./pickers/SelectTaxes')),
  [ROUTES.ORDER_SUCCESS]: lazy(() => import('./result/OrderSuccess')),
  [ROUTES.UPDATE_ORDER_SHIPPING_INFO]: lazy(() => import('./result/UpdateOrderShippingInfo')),
  [ROUTES.RECORD_PAYMENT]: lazy(() => import('./payments/RecordPayment')),
} satisfies AreaRoutes;
