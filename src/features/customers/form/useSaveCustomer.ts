import { useEffect, useState } from 'react';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { ROUTES } from '@/constants/routes';
import { NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER } from '@/features/messaging/constants';
import { goBack, resetToMainTabs, returnTo } from '@/navigation/core/navigate';
import { useWhenShown } from '@/navigation/core/useWhenShown';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { refreshSavedCustomer } from '../api/kept';
import { addCustomer, changeCustomer } from '../api/requests';
import type { CustomerRecord, CustomerRequest } from '../types';

/**
 * Adds a customer, or changes the one with this id, and then closes the form, whose leave guard `letGo` ends. A conversation that
 * waits for an order gets the new customer's id.
 */
export function useSaveCustomer(id: number | undefined, isForCreateOrder: boolean, letGo: () => void) {
  const [isSaving, setSaving] = useState(false);
  const [outcome, setOutcome] = useState<{ newId?: number }>();
  // Not from within the answer: the merchant may have left the form, or be reading a screen above it.
  const seen = useWhenShown(outcome);
  useEffect(() => {
    if (!seen) return;
    if (isForCreateOrder && seen.newId !== undefined) {
      const action = { type: NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER, isForCreateOrder: true, data: { customer_id: seen.newId } };
      returnTo(ROUTES.MESSAGE_CHAT, { action });
    } else goBack(resetToMainTabs);
  }, [seen, isForCreateOrder]);

  const finish = (saved: CustomerRecord | undefined) => {
    refreshSavedCustomer(id, saved);
    if (id === undefined) void trackEvent(AnalyticsConstants.ZAVLO_CUSTOMER_ADD, {}, ['mixpanel', 'customer_io']);
    letGo();
    setOutcome({ newId: saved?.id });
  };
  const save = async (customer: CustomerRequest, onRefusal: (failure: unknown) => void) => {
    setSaving(true);
    try {
      const answer = await (id === undefined ? addCustomer(customer) : changeCustomer(id, customer));
      if (answer?.success) {
        finish(answer.customer);
        return;
      }
      showAlert({ title: 'Action Failed', desc: `${id === undefined ? 'Adding' : 'Updating'} customer failed. Please try again` });
    } catch (failure) {
      onRefusal(failure);
    }
    setSaving(false);
  };
  return { save, leave: () => setOutcome({}), isLocked: isSaving || outcome !== undefined };
}
