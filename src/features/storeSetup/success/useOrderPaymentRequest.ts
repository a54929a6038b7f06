import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { ROUTES } from '@/constants/routes';
import { SCREEN_EDIT_CUSTOMER } from '@/features/customers/constants';
import { sendPaymentRequest, useOrderChange } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { ALERT_BUTTON_MODE_OK_IMPORTANT, showAlert, showToast } from '@/services/feedback';
import { hasSucceeded } from '@/utils/answer';

const askForPhone = (customerId: number | undefined) => showAlert({
  title: 'Missing Phone Number',
  desc: 'Cannot send payment request; No phone number in customer profile',
  showCancel: true,
  cancelText: 'Dismiss',
  okText: 'Add Phone Number',
  okPress: () => navigateToRoute(ROUTES.CUSTOMER, { action: SCREEN_EDIT_CUSTOMER, id: customerId }),
  buttonMode: ALERT_BUTTON_MODE_OK_IMPORTANT,
});

/** Asks the buyer to pay, and says how that went. It takes the buyer's phone number. */
export function useOrderPaymentRequest() {
  const { run, isBusy } = useOrderChange<OrderRecord['id'], unknown>({
    send: (id) => sendPaymentRequest(id),
    isDone: hasSucceeded,
    handleDone: () => {
      void trackEvent(AnalyticsConstants.ZAVLO_PAYMENT_REQUEST);
      void trackEvent(AnalyticsConstants.ZAVLO_REQUEST_PAYMENT_ONBOARDING, {}, 'customer_io');
      showToast('Payment request sent successfully to the buyer.');
    },
    handleProblem: ({ kind }) => {
      if (kind === 'undone') showToast('Could not send a payment request at this time. Please try again.');
      else if (kind !== 'told') showToast('Could not send the payment request. Please try again.');
      return true;
    },
  });
  const requestPayment = ({ id, customer }: OrderRecord, phone: string | null | undefined) => (phone ? run(id) : askForPhone(customer?.id));
  return { requestPayment, isRequesting: isBusy };
}
