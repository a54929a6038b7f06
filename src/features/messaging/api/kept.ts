import { QUERY_KEYS } from '@/constants/queryKeys';
import { keptRecords } from '@/services/keptRecords';
import { queryCache } from '@/services/queryCache';
import { dispatch } from '@/state/dispatch';
import { updateStoreInfo } from '@/state/settings/actions';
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
/** After one was sent, or may have been. It ends when the lists in view, and the credits that are left, have been loaded again. */
export const refreshCampaigns = () => Promise.allSettled([refreshCredits(), queryCache.invalidateQueries({ queryKey: [ZAVLO_CAMPAIGNS] })]);
export const refreshSavedCampaign = (id: number) => campaigns.saved(id);
export const forgetDeletedCampaign = (id: number | undefined) => campaigns.deleted(id);
