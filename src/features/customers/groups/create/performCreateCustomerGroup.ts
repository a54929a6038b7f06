import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { AnalyticsTool, trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import type { ApiErrorResponse } from '@/services/rest';
import { refreshCustomerGroups } from '../../api/kept';
import { createCustomerGroup } from '../../api/requests';

const { CUSTOMER_IO, UXCAM } = AnalyticsTool;

/** Makes a group of customers and gives whether it did. A refusal without a failure stays silent. */
export async function performCreateCustomerGroup(group: Parameters<typeof createCustomerGroup>[0]): Promise<boolean> {
  try {
    const answer = await createCustomerGroup(group);
    if (!answer?.status) return false;
  } catch (failure) {
    const { status, data } = (failure ?? {}) as Partial<ApiErrorResponse>;
    void trackEvent(AnalyticsConstants.ZAVLO_CUSTOMER_GROUP_ADD_ERROR, { error: JSON.stringify({ status, data }) }, [CUSTOMER_IO, UXCAM]);
    if (failure !== NETWORK_ERROR_HANDLED) showAlert({ title: 'An error occurred', desc: 'Please try again' });
    // Only the answer may have been lost, and the group be there.
    refreshCustomerGroups();
    return false;
  }
  void trackEvent(AnalyticsConstants.ZAVLO_CUSTOMER_GROUP_ADD, undefined, [CUSTOMER_IO, UXCAM]);
  refreshCustomerGroups();
  return true;
}
