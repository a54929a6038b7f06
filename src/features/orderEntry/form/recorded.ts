import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { ONBOARDING_STATUS_COMPLETE } from '@/constants/values';
import { fetchAllCustomers } from '@/features/customers/public';
import { NAVIGATION_RETURN_ACTION_CREATE_ORDER } from '@/features/messaging/constants';
import { setOrderFilterTabCurrentTab } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { navigateToRoute, replaceRoute, returnTo } from '@/navigation/core/navigate';
import { AnalyticsTool, trackEvent } from '@/services/analytics';
import { dispatch } from '@/state/dispatch';
import { setOnboardingStatus } from '@/state/global/actions';
import type { OrderDraft } from '../types';

export const recordedText = "You've successfully recorded an order.";
export const editedText = 'Order updated successfully!';

/** Hears of what becomes of an order that is edited. */
export const everywhere = Object.values(AnalyticsTool);

/** From where a new sale is recorded. */
export interface SaleOrigin {
  /** A merchant's first steps, which end with the first sale. */
  isFirstSignIn?: boolean;
  /** A conversation, to which the order returns. */
  isFromConversation?: boolean;
}

const eventOf: Record<string, string | undefined> = {
  PAID: AnalyticsConstants.ZAVLO_PAID_ORDER,
  UNPAID: AnalyticsConstants.ZAVLO_UNPAID_ORDER,
  PARTIALLY_PAID: AnalyticsConstants.ZAVLO_PARTIALLY_PAID_ORDER,
};

/** What a new sale changes besides the orders themselves. */
export function noteSale({ payment_status, customer }: OrderDraft, { isFirstSignIn }: SaleOrigin) {
  const events = [eventOf[payment_status], isFirstSignIn ? AnalyticsConstants.ZAVLO_ORDER_ADD_ONBOARDING : AnalyticsConstants.ZAVLO_ORDER_ADD];
  for (const event of events) if (event) void trackEvent(event, undefined, ['mixpanel', 'uxcam']);
  if (!customer) dispatch(fetchAllCustomers());
}

export function leaveAfterSale(order: OrderRecord, { isFirstSignIn, isFromConversation }: SaleOrigin) {
  const isUnpaid = order.payment_status === 'UNPAID';
  // Not when the form was left before: the merchant may be looking at the orders by now.
  dispatch(setOrderFilterTabCurrentTab(isUnpaid ? 'unpaid' : 'paid'));
  if (isFirstSignIn) {
    dispatch(setOnboardingStatus(ONBOARDING_STATUS_COMPLETE));
    replaceRoute('FIRST_ORDER_SUCCESS', { order: order.id });
  } else if (isFromConversation) returnTo('MESSAGE_CHAT', { action: { type: NAVIGATION_RETURN_ACTION_CREATE_ORDER, data: order } });
  else
    navigateToRoute('ORDER_SUCCESS', {
      orderPage: order.order_page,
      popCount: 2,
      order,
      ...(isUnpaid && { message: 'You will be able to send an invoice and record the payment later from the order page.' }),
    });
}

export const leaveAfterEdit = () => navigateToRoute('ORDER_SUCCESS', { message: editedText, removeShareOrder: true, popCount: 2 });
