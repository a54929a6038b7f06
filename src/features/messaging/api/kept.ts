import { QUERY_KEYS } from '@/constants/queryKeys';
import { keptRecords } from '@/services/keptRecords';
import { queryCache } from '@/services/queryCache';
import { dispatch } from '@/state/dispatch';
import { updateStoreInfo } from '@/state/settings/actions';
import { onceEach } from '@/utils/answer';
import type { MessagingCampaign } from '../types';
import { fetchCredits } from './requests';

const { ZAVLO_CAMPAIGN_BY_ID, ZAVLO_CAMPAIGNS } = QUERY_KEYS;
const campaigns = keptRecords<MessagingCampaign>({ record: { key: ZAVLO_CAMPAIGN_BY_ID, field: 'campaign' }, lists: [ZAVLO_CAMPAIGNS] });

/** Has the credits that campaigns are paid with loaded, and shown everywhere. */
export async function refreshCredits() {
  const { message_credits, purchased_messaging_credits } = await fetchCredits();
  const credits = { message_credits, purchased_messaging_credits };
  dispatch(updateStoreInfo(credits));
  return credits;
}
/**
 * After one was sent, or may have been. What is known to be `sent` is listed at once: whoever misses it there writes it again. It ends when the
 * lists in view, and the credits that are left, have been loaded again.
 */
export function refreshCampaigns(sent?: MessagingCampaign) {
  queryCache.setQueryData<{ campaigns: MessagingCampaign[] }>([ZAVLO_CAMPAIGNS], (kept) => kept && sent && { campaigns: onceEach([sent, ...kept.campaigns]) });
  return Promise.allSettled([refreshCredits(), queryCache.invalidateQueries({ queryKey: [ZAVLO_CAMPAIGNS] })]);
}
export const refreshSavedCampaign = (id: number) => campaigns.saved(id);
export const forgetDeletedCampaign = (id: number | undefined) => campaigns.deleted(id);
