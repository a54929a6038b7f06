import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { shareText } from '@/services/sharing';
import { getOrderMessage } from '../logic/orderMessage';
import type { OrderRecord } from '../types';

/** Sends the bill as a text, with the link to the order's own page. */
export function shareOrder(order: OrderRecord, countedBy?: Parameters<typeof trackEvent>[2]) {
  if (!order.order_page) {
    showToast('Cannot share order at the moment. Please try again later');
    return;
  }
  void shareText(getOrderMessage(order));
  void trackEvent(AnalyticsConstants.ZAVLO_ORDER_SHARE, undefined, countedBy);
}
