import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import type { ApiErrorResponse } from '@/services/rest';
import { sendCampaign } from '../../api/requests';
import type { CampaignRequest } from '../../types';

const events = {
  sms: [AnalyticsConstants.ZAVLO_MESSAGING_SMS_CAMPAIGN_CREATE, AnalyticsConstants.ZAVLO_MESSAGING_SMS_CAMPAIGN_CREATE_ERROR],
  email: [AnalyticsConstants.ZAVLO_MESSAGING_EMAIL_CAMPAIGN_CREATE, AnalyticsConstants.ZAVLO_MESSAGING_EMAIL_CAMPAIGN_CREATE_ERROR],
} as const;

/** Sends a campaign and counts how that went. Nothing of what was sent goes to the statistics. */
export async function performSendCampaign(request: CampaignRequest) {
  const [sent, failed] = events[request.type];
  const tell = (event: string, properties: object) => {
    void trackEvent(event, properties, ['mixpanel', 'customer_io', 'uxcam']);
  };
  try {
    const answer = await sendCampaign(request);
    const campaign_id = answer?.campaign?.id;
    if (campaign_id === undefined) tell(failed, { response: JSON.stringify(answer) });
    else tell(sent, { campaign_id });
    return answer;
  } catch (failure) {
    const { status, data } = (failure ?? {}) as Partial<ApiErrorResponse>;
    tell(failed, { error: JSON.stringify({ status, data }) });
    throw failure;
  }
}
