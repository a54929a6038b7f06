import { useEffect, useState } from 'react';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { ROUTES } from '@/constants/routes';
import { NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER } from '@/features/messaging/constants';
import { goBack, resetToMainTabs, returnTo } from '@/navigation/core/navigate';
import { useWhenShown } from '@/navigation/core/useWhenShown';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { queryCache } from '@/services/queryCache';
import { addCustomer, changeCustomer } from '../api/requests';
import type { CustomerRequest } from '../types';

const refresh = (...queryKey: unknown[]) => { void queryCache.invalidateQueries({ queryKey }); };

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

  const finish = (newId: number | undefined) => {
    refresh(QUERY_KEYS.ZAVLO_CUSTOMERS);
    if (id === undefined) void trackEvent(AnalyticsConstants.ZAVLO_CUSTOMER_ADD, {}, ['mixpanel', 'customer_io']);
    else refresh(QUERY_KEYS.ZAVLO_CUSTOMER_BY_ID, { id });
    letGo();
    setOutcome({ newId });
  };
  const save = async (customer: CustomerRequest, onRefusal: (failure: unknown) => void) => {
    setSaving(true);
    try {
      const answer = await (id === undefined ? addCustomer(customer) : changeCustomer(id, customer));
      if (answer?.success) {
        finish(answer.customer?.id);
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
