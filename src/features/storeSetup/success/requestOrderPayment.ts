import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { ROUTES } from '@/constants/routes';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { SCREEN_EDIT_CUSTOMER } from '@/features/customers/constants';
import { sendPaymentRequest } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { ALERT_BUTTON_MODE_OK_IMPORTANT, showAlert, showToast } from '@/services/feedback';

/** Asks the buyer to pay, and says how that went. It takes the buyer's phone number. */
export async function requestOrderPayment({ id, customer }: OrderRecord, phone: string | null | undefined): Promise<void> {
  if (!phone) {
    showAlert({
      title: 'Missing Phone Number',
      desc: 'Cannot send payment request; No phone number in customer profile',
      showCancel: true,
      cancelText: 'Dismiss',
      okText: 'Add Phone Number',
      okPress: () => navigateToRoute(ROUTES.CUSTOMER, { action: SCREEN_EDIT_CUSTOMER, id: customer?.id }),
      buttonMode: ALERT_BUTTON_MODE_OK_IMPORTANT,
    });
    return;
  }
  try {
    const answer = await sendPaymentRequest(id);
    if (!answer || answer.success !== true) {
      showToast('Could not send a payment request at this time. Please try again.');
      return;
    }
    void trackEvent(AnalyticsConstants.ZAVLO_PAYMENT_REQUEST);
    void trackEvent(AnalyticsConstants.ZAVLO_REQUEST_PAYMENT_ONBOARDING, {}, 'customer_io');
    showToast('Payment request sent successfully to the buyer.');
  } catch (failure) {
    if (failure !== NETWORK_ERROR_HANDLED) showToast('Could not send the payment request. Please try again.');
  }
}
