import { AnalyticsConstants as events } from '@/constants/analyticsEvents';
import type { OrderRecord } from '@/features/orders/types';
import { useReturned } from '@/navigation/core/useReturned';
import { trackEvent } from '@/services/analytics';
import { idOf, isRecord, textOf } from '@/utils/answer';
import * as returns from '../constants';
import { orderSummary, productText } from '../logic/returnTexts';
import type { ConversationReturn } from '../types';
import { createOrderFor, type useCustomerLink } from './useCustomerLink';
import type { useSends } from './useSends';

const brief = (data: unknown) => (JSON.stringify(data) ?? '').slice(0, 100);
const known: readonly string[] = [
  returns.NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER, returns.NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER,
  returns.NAVIGATION_RETURN_ACTION_SELECT_PRODUCT, returns.NAVIGATION_RETURN_ACTION_CREATE_ORDER,
];

interface Ways {
  /** What the customer is called. */
  name: string;
  sends: ReturnType<typeof useSends>;
  link: ReturnType<typeof useCustomerLink>;
}

/** Goes on with what a picker or a form has come back with to the conversation. */
export function useReturnActions({ name, sends: { sendTextMessageToIG }, link }: Ways) {
  const applyReturnAction = ({ type, data: given, ...action }: ConversationReturn) => {
    // It came through the parameters of a route.
    const data: Record<string, unknown> = isRecord(given) ? given : {};
    const customer_id = idOf(data.customer_id);
    const isForCreateOrder = 'isForCreateOrder' in action && action.isForCreateOrder;
    switch (type) {
      case returns.NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER:
        void trackEvent(customer_id ? events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_EXISTING_SELECTED : events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_EXISTING_SELECTION_FAILED);
        if (customer_id) link.confirmLinkingZavloCustomerToIGCustomerAction(textOf(data.customer_name), { customer_id, isForCreateOrder });
        break;
      case returns.NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER:
        void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_NEW_COMPLETE);
        if (isForCreateOrder && customer_id) createOrderFor(customer_id);
        break;
      case returns.NAVIGATION_RETURN_ACTION_SELECT_PRODUCT:
        if (Object.keys(data).length > 0) void sendTextMessageToIG(productText(data), 'TEXT_MESSAGE_TYPE_SEND_PRODUCT');
        else void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_SEND_PRODUCT_INVALID, { selectedProducts: brief(given) });
        break;
      case returns.NAVIGATION_RETURN_ACTION_CREATE_ORDER:
        if (data.id) void sendTextMessageToIG(orderSummary(given as OrderRecord, name), 'TEXT_MESSAGE_TYPE_CREATE_ORDER');
        else void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_CREATE_ORDER_INVALID, { createdOrder: brief(given) });
        break;
    }
  };
  useReturned('MESSAGE_CHAT', 'action', applyReturnAction, ({ type }) => known.includes(type));
}
