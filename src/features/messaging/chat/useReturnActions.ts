/*
 * Carries out what other screens hand back to the conversation in the `action` parameter of its
 * route. The type of the action picks an entry from a table, and its data is cut down to a plain
 * record before the entry sees it. A selected customer goes to the confirmation of
 * useCustomerLink, a new one may lead on to an order form, and a product or an order is sent as a
 * text message.
 */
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

/**
 * JSON.stringify gives undefined for undefined, which has no slice; the empty string steps in. At
 * most 100 characters go into the event.
 */
const brief = (data: unknown) => (JSON.stringify(data) ?? '').slice(0, 100);

/** What came through the parameters of a route may hold anything: `data` is what could be read of it. */
type Actions = { [Type in ConversationReturn['type']]: (data: Record<string, unknown>, action: Extract<ConversationReturn, { type: Type }>) => void };

interface Ways {
  /** What the customer is called. */
  name: string;
  sends: ReturnType<typeof useSends>;
  link: ReturnType<typeof useCustomerLink>;
}

/** Goes on with what a picker or a form has come back with to the conversation. */
export function useReturnActions({ name, sends: { sendTextMessageToIG }, link }: Ways) {
  // The mapped type asks for one entry per type of ConversationReturn: a new type does not compile
  // until it is handled here.
  const actions: Actions = {
    [returns.NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER]: (data, { isForCreateOrder }) => {
      const customer_id = idOf(data.customer_id);
      void trackEvent(
        customer_id
          ? events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_EXISTING_SELECTED
          : events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_EXISTING_SELECTION_FAILED,
      );
      if (customer_id) link.confirmLinkingZavloCustomerToIGCustomerAction(textOf(data.customer_name), { customer_id, isForCreateOrder });
    },
    // No link request goes out here: the form was opened with the Instagram details among its
    // initial values.
    [returns.NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER]: (data, { isForCreateOrder }) => {
      const customer_id = idOf(data.customer_id);
      void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_LINK_CUSTOMER_NEW_COMPLETE);
      if (isForCreateOrder && customer_id) createOrderFor(customer_id);
    },
    [returns.NAVIGATION_RETURN_ACTION_SELECT_PRODUCT]: (data, action) => {
      // Data that was no record has become {} by now and counts as no product. The event therefore
      // reports action.data, which still holds what really came.
      if (Object.keys(data).length > 0) void sendTextMessageToIG(productText(data), 'TEXT_MESSAGE_TYPE_SEND_PRODUCT');
      else void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_SEND_PRODUCT_INVALID, { selectedProducts: brief(action.data) });
    },
    [returns.NAVIGATION_RETURN_ACTION_CREATE_ORDER]: (data, action) => {
      if (data.id) void sendTextMessageToIG(orderSummary(data as unknown as OrderRecord, name), 'TEXT_MESSAGE_TYPE_CREATE_ORDER');
      else void trackEvent(events.ZAVLO_INTEGRATIONS_META_IG_CREATE_ORDER_INVALID, { createdOrder: brief(action.data) });
    },
  };
  // TypeScript can't see that the entry and the action share one type. Both come from the same
  // action.type, which is what makes the cast hold.
  const applyReturnAction = (action: ConversationReturn) => actions[action.type](isRecord(action.data) ? action.data : {}, action as never);
  // Object.hasOwn leaves out inherited names: a type such as 'toString' would otherwise be found
  // on any object.
  useReturned('MESSAGE_CHAT', 'action', applyReturnAction, ({ type }) => Object.hasOwn(actions, type));
}
