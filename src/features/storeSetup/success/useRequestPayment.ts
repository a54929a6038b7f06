import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { SCREEN_EDIT_CUSTOMER } from '@/features/customers/constants';
import { useCustomer } from '@/features/customers/public';
import { usePaymentRequest } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { ALERT_BUTTON_MODE_OK_IMPORTANT, showAlert, showToast } from '@/services/feedback';

/** Asks the buyer of an order to pay, which takes their phone number. */
export function useRequestPayment(order: Pick<OrderRecord, 'id' | 'order_number' | 'customer'>) {
  const { customer } = order;
  // The order holds its buyer as recorded. A phone number may have been added since.
  const buyer = useCustomer(customer?.id, !customer?.phone).data?.customer;
  const { run, isBusy } = usePaymentRequest(order, {
    handleDone: () => {
      void trackEvent(AnalyticsConstants.ZAVLO_PAYMENT_REQUEST);
      void trackEvent(AnalyticsConstants.ZAVLO_REQUEST_PAYMENT_ONBOARDING, {}, 'customer_io');
      showToast('Payment request sent successfully to the buyer.');
    },
  });
  const requestPayment = () => {
    if (customer?.phone || buyer?.phone) return run();
    return showAlert({
      title: 'Missing Phone Number',
      desc: 'Cannot send payment request; No phone number in customer profile',
      showCancel: true,
      cancelText: 'Dismiss',
      okText: 'Add Phone Number',
      okPress: () => navigateToRoute('CUSTOMER', { action: SCREEN_EDIT_CUSTOMER, id: customer?.id }),
      buttonMode: ALERT_BUTTON_MODE_OK_IMPORTANT,
    });
  };
  return { requestPayment, isRequesting: isBusy };
}
