/*
 * Holds the state of both payment switches, sends a change as the whole pair and reports how it
 * went. After a success the new pair goes into the store and the local state; after a problem both
 * stay as they were. `handleEnd` follows either outcome, so a caller can close its sheet there.
 */
import { useState } from 'react';
import { AnalyticsConstants as events } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { hasSucceeded } from '@/utils/answer';
import { changePaymentMethods } from '../api/requests';
import { switched, type PaymentMethod } from '../logic/paymentSwitches';
import { setPaymentMethods, updateCustomerCharge } from '../state/actions';

/**
 * `name` stands in the middle of the alert's title, hence the small letters of 'bank transfer'. A
 * further payment method needs its entry here too.
 */
const texts = {
  paystack: {
    name: 'Paystack',
    success: events.ZAVLO_INTEGRATIONS_PAYSTACK_PAYMENT_METHOD_TOGGLE_SUCCESS,
    failure: events.ZAVLO_INTEGRATIONS_PAYSTACK_PAYMENT_METHOD_TOGGLE_FAILURE,
    error: events.ZAVLO_INTEGRATIONS_PAYSTACK_PAYMENT_METHOD_TOGGLE_ERROR,
  },
  bank_transfer: {
    name: 'bank transfer',
    success: events.ZAVLO_INTEGRATIONS_BANK_TRANSFER_PAYMENT_METHOD_TOGGLE_SUCCESS,
    failure: events.ZAVLO_INTEGRATIONS_BANK_TRANSFER_PAYMENT_METHOD_TOGGLE_FAILURE,
    error: events.ZAVLO_INTEGRATIONS_BANK_TRANSFER_PAYMENT_METHOD_TOGGLE_ERROR,
  },
};

/** Turns the ways to pay online on and off; one always stays on. What nobody has told yet counts as Paystack alone. */
export function usePaymentSwitches(handleEnd: (method: PaymentMethod) => void) {
  const { settings } = useAppSelector(getStoreDetails);
  // Read only for the initial state below: a later change in the store doesn't move `methods`, so
  // `handleDone` has to set both. `??` fills in just what is missing, and a stored false stays
  // false.
  const known = useAppSelector(({ integrations }) => integrations.payment_methods);
  const [methods, setMethods] = useState({ paystack: known.paystack ?? true, bank_transfer: known.bank_transfer ?? false });
  // `old_state` is the value before the change: turning on transfers that are on already reports
  // true.
  const tell = (method: PaymentMethod, outcome: 'success' | 'failure' | 'error') =>
    void trackEvent(texts[method][outcome], { old_state: methods[method] }, 'uxcam');

  const { run, isBusy } = useChange({
    // `switched` keeps one method on: Paystack off from { paystack: true, bank_transfer: false }
    // sends { paystack: false, bank_transfer: true }.
    send: ({ method, enabled }: { method: PaymentMethod; enabled: boolean }) => changePaymentMethods(switched(methods, method, enabled)),
    isDone: hasSucceeded,
    // The pair is worked out again from `methods`; the answer's content is not read.
    handleDone: (_, { method, enabled }) => {
      const next = switched(methods, method, enabled);
      dispatch(setPaymentMethods(next));
      tell(method, 'success');
      // There is nothing left that customers could be charged for.
      if (!next.paystack && settings?.charge_customer) dispatch(updateCustomerCharge(false));
      setMethods(next);
    },
    handleProblem: ({ kind }, { method }) => {
      // These two end without event or alert; after a server fault, for one, the user has had a
      // message already.
      if (kind === 'told' || kind === 'aborted') return true;
      // 'undone' is an answer without success. It is tracked as a failure, whatever else remains
      // as an error, with the hint about support.
      const isUndone = kind === 'undone';
      tell(method, isUndone ? 'failure' : 'error');
      showAlert({
        title: `Could not update ${texts[method].name} payment method status`,
        desc: `An unknown error occurred while updating status. Please try again${isUndone ? '' : ' or contact support if issue persists'}`,
      });
      return true;
    },
  });
  const togglePaymentMethod = async (method: PaymentMethod, enabled: boolean) => {
    // Waiting here keeps the sheet open until the outcome is known.
    const isSaved = await run({ method, enabled });
    handleEnd(method);
    return isSaved;
  };
  return { togglePaymentMethod, isBusy };
}
