import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { AnalyticsTool, trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import type { ApiErrorResponse } from '@/services/rest';
import { refreshCustomerGroups } from '../../api/kept';
import { createCustomerGroup } from '../../api/requests';

const { CUSTOMER_IO, UXCAM } = AnalyticsTool;

/** Only the answer may have been lost, and the group be there: the groups are fetched again. */
function tellFailed() {
  showAlert({ title: 'An error occurred', desc: 'Please try again' });
  refreshCustomerGroups();
}

/** Makes a group of customers and gives whether it did. */
export async function performCreateCustomerGroup(group: Parameters<typeof createCustomerGroup>[0]): Promise<boolean> {
  try {
    const answer = await createCustomerGroup(group);
    if (!answer?.status) {
      tellFailed();
      return false;
    }
  } catch (failure) {
    const { status, data } = (failure ?? {}) as Partial<ApiErrorResponse>;
    void trackEvent(AnalyticsConstants.ZAVLO_CUSTOMER_GROUP_ADD_ERROR, { error: JSON.stringify({ status, data }) }, [CUSTOMER_IO, UXCAM]);
    if (failure === NETWORK_ERROR_HANDLED) refreshCustomerGroups();
    else tellFailed();
    return false;
  }
  void trackEvent(AnalyticsConstants.ZAVLO_CUSTOMER_GROUP_ADD, undefined, [CUSTOMER_IO, UXCAM]);
  refreshCustomerGroups();
  return true;
}
