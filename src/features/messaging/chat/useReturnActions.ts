import { AnalyticsConstants as events } from '@/constants/analyticsEvents';
import { useReturned } from '@/navigation/core/useReturned';
import { trackEvent } from '@/services/analytics';
import { isRecord } from '@/utils/answer';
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
  const applyReturnAction = (action: ConversationReturn) => {
    // Whatever it says, it came through the parameters of a route.
    const data: Partial<Record<string, unknown>> = isRecord(action.data) ? action.data : {};
    switch (action.type) {
      case returns.NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER: {
        const { customer_id, customer_name } = action.data ?? {};
        void trackEvent(customer_id ? events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_EXISTING_SELECTED : events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_EXISTING_SELECTION_FAILED);
        if (customer_id) link.confirmLinkingZavloCustomerToIGCustomerAction(customer_name, { customer_id, isForCreateOrder: action.isForCreateOrder });
        break;
      }
      case returns.NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER:
        void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_NEW_COMPLETE);
        if (action.isForCreateOrder) createOrderFor(action.data.customer_id);
        break;
      case returns.NAVIGATION_RETURN_ACTION_SELECT_PRODUCT:
        if (Object.keys(data).length > 0) void sendTextMessageToIG(productText(data), 'TEXT_MESSAGE_TYPE_SEND_PRODUCT');
        else void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_SEND_PRODUCT_INVALID, { selectedProducts: brief(action.data) });
        break;
      case returns.NAVIGATION_RETURN_ACTION_CREATE_ORDER:
        if (data.id) void sendTextMessageToIG(orderSummary(action.data, name), 'TEXT_MESSAGE_TYPE_CREATE_ORDER');
        else void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_CREATE_ORDER_INVALID, { createdOrder: brief(action.data) });
        break;
    }
  };
  useReturned('MESSAGE_CHAT', 'action', applyReturnAction, ({ type }) => known.includes(type));
}
