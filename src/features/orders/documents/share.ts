import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent, type AnalyticsTool } from '@/services/analytics';
import { showAlert, showToast } from '@/services/feedback';
import { shareText } from '@/services/sharing';
import { getOrderMessage } from '../logic/orderMessage';
import { documentTypeOf } from '../logic/status';
import type { OrderRecord } from '../types';
import { downloadInvoiceAsync, downloadShippingSlipAsync } from './downloads';

/** Gives whether it was shared; the merchant has read of it when it was not. */
const telling = (shared: Promise<unknown>): Promise<boolean> => shared.then(() => true, () => {
  showAlert({ title: 'Failed to share', desc: 'Please try again. If issue persist, please contact support.' });
  return false;
});

/** Sends the order's invoice, or its receipt once money has come for it. */
export const sendDocument = (order: OrderRecord) => telling(downloadInvoiceAsync(order.invoice_pdf, documentTypeOf(order)));
export const printShippingSlip = (order: OrderRecord) => telling(downloadShippingSlipAsync(order.shipping_slip));

/** Sends the bill as a text, with the link to the order's own page. */
export function shareOrder(order: OrderRecord, countedBy?: (typeof AnalyticsTool)[keyof typeof AnalyticsTool]) {
  if (!order.order_page) {
    showToast('Cannot share order at the moment. Please try again later');
    return;
  }
  void shareText(getOrderMessage(order));
  void trackEvent(AnalyticsConstants.ZAVLO_ORDER_SHARE, undefined, countedBy);
}
