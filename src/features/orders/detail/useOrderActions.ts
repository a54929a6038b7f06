import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { SCREEN_EDIT_CUSTOMER } from '@/features/customers/constants';
import type { CustomerRecord } from '@/features/customers/types';
import { useRecordPayment } from '@/features/orderEntry/public';
import type { RecordPaymentRequest } from '@/features/orderEntry/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { ALERT_BUTTON_MODE_OK_IMPORTANT, banners, showAlert, showToast } from '@/services/feedback';
import { tellProblem, type Problem } from '@/services/rest';
import { hasSucceeded } from '@/utils/answer';
import { isOrderThere } from '../api/queries';
import { markOrder, updateOrderStatus } from '../api/requests';
import { tellRequestProblem, useOrderChange, usePaymentRequest, useRefundMutation, whilePaidAs } from '../api/useOrderChange';
import { ORDER_CHANGED_TEXT, type ShippingAction } from '../constants';
import { surplusOf } from '../logic/status';
import type { OrderRecord } from '../types';

const showSuccess = (message: string, description: string) => banners.add({ message, description, type: 'success', icon: 'success', duration: 5000 });
/** What failed, with the back end's reason where it gave one. */
const withReason = (text: string, problem: Problem) => [text, problem.text].filter(Boolean).join('\n');
const wasTold = ({ kind }: Problem) => kind === 'told' || kind === 'aborted';

interface OrderActionsOptions {
  order: OrderRecord;
  customer: CustomerRecord | undefined;
  /** Puts the dialog away that asked for it. */
  close: () => void;
}

/** All that can be done to an order. Each thing is under way until the order has been loaded again. */
export function useOrderActions({ order, customer, close }: OrderActionsOptions) {
  const { id } = order;
  /** Without its order the page, which loads again, closes and says why. But something else may have been missing, as the order's customer. */
  const unlessGone = (tell: (problem: Problem) => void) => (problem: Problem) => {
    if (problem.kind === 'gone')
      void isOrderThere(id).then((isThere) => {
        if (isThere) tell(problem);
      });
    else if (!wasTold(problem)) tell(problem);
    return true;
  };

  const cancelling = useOrderChange({
    order,
    deed: 'Cancellation',
    send: () => whilePaidAs(order, () => updateOrderStatus(id, 'CANCELLED')),
    isDone: hasSucceeded,
    handleDone: () => {
      void trackEvent(AnalyticsConstants.ZAVLO_ORDER_STATUS_UPDATE, { before: order.status, after: 'CANCELLED' });
    },
    handleProblem: unlessGone((problem) => {
      if (problem.kind === 'undone') showToast(withReason('Failed to update order status. Please try again', problem));
      else if (problem.text === ORDER_CHANGED_TEXT) showToast(ORDER_CHANGED_TEXT);
      else showAlert({ title: 'An error occurred', desc: withReason('Please try again', problem) });
    }),
  });

  const marked = {
    order,
    isDone: hasSucceeded,
    handleFailed: close,
    handleProblem: unlessGone((problem) => {
      if (problem.kind === 'undone') showToast(withReason(`Order #${id} could not be updated. Please try again.`, problem));
      else tellProblem(problem, `Order #${id} could not be updated`);
    }),
  };
  const noteMark = (action: string) => {
    close();
    void trackEvent(AnalyticsConstants.ZAVLO_ORDER_SHIPPING_STATUS_UPDATE, { action });
  };
  const shipping = useOrderChange<ShippingAction>({
    ...marked,
    deed: 'Shipping status',
    send: (action) => {
      const mark = () => markOrder(id, action);
      return action === 'markAsReturned' ? whilePaidAs(order, mark) : mark();
    },
    handleDone: (_, action) => noteMark(action),
  });
  const rejecting = useOrderChange({
    ...marked,
    deed: 'Rejected payment',
    send: () => markOrder(id, 'markAsUnpaid'),
    handleDone: () => {
      noteMark('markAsUnpaid');
      showSuccess('Success', 'The customer has been notified via email that the payment for this order was not received.');
    },
  });

  const requesting = usePaymentRequest(order, {
    handleDone: () => {
      close();
      showSuccess('Success!', 'Payment request link successfully sent to customer');
      void trackEvent(AnalyticsConstants.ZAVLO_PAYMENT_REQUEST, undefined, 'uxcam');
    },
    handleFailed: close,
    handleProblem: unlessGone(tellRequestProblem),
  });

  const refunding = useRefundMutation(order, { tools: ['customer_io', 'mixpanel'] });

  const paying = useRecordPayment(order, {
    handleDone: () => {
      close();
      showSuccess('Payment Confirmation Successful!', 'This has sent a payment confirmation email to your customer');
      void trackEvent(AnalyticsConstants.ZAVLO_ORDER_RECORD_PAYMENT, undefined, 'uxcam');
    },
    handleFailed: ({ kind, status, text }) => {
      close();
      // Nothing of the request itself, which holds the token.
      if (kind !== 'undone') void trackEvent(AnalyticsConstants.ZAVLO_ORDER_RECORD_PAYMENT_FAILED, { error: { status, message: text } });
    },
    failed: 'The payment could not be recorded',
  });

  return {
    cancelOrder: () => {
      close();
      if (order.status !== 'CANCELLED') void cancelling.run();
    },
    setShippingStatus: (action: ShippingAction) => shipping.run(action),
    rejectPayment: () => rejecting.run(),
    requestOrderPayment: () => {
      if (customer?.phone) return requesting.run();
      close();
      showAlert({
        title: 'Missing Phone Number',
        desc: "You need to add the customer's phone number to send a payment request.",
        showCancel: true,
        cancelText: 'Dismiss',
        okText: 'Add Phone Number',
        buttonMode: ALERT_BUTTON_MODE_OK_IMPORTANT,
        okPress: () => navigateToRoute('CUSTOMER', { action: SCREEN_EDIT_CUSTOMER, id: order.customer_id ?? undefined }),
      });
    },
    refund: () => {
      close();
      void refunding.run(surplusOf(order));
    },
    performRecordPaymentAction: (payment: RecordPaymentRequest) => paying.run(payment),
    isRefunding: refunding.isSending,
    isUpdatingShippingStatus: shipping.isSending,
  };
}
