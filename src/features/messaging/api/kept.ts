import { QUERY_KEYS } from '@/constants/queryKeys';
import { keptRecords } from '@/services/keptRecords';
import { queryCache } from '@/services/queryCache';
import type { MessagingCampaign } from '../types';

const { ZAVLO_CAMPAIGN_BY_ID, ZAVLO_CAMPAIGNS } = QUERY_KEYS;
const campaigns = keptRecords<MessagingCampaign>({ record: { key: ZAVLO_CAMPAIGN_BY_ID, field: 'campaign' }, lists: [ZAVLO_CAMPAIGNS] });

/** After one was sent, or may have been. It ends when the lists in view have been loaded again. */
export const refreshCampaigns = () => queryCache.invalidateQueries({ queryKey: [ZAVLO_CAMPAIGNS] });
export const refreshSavedCampaign = (id: number) => campaigns.saved(id);
export const forgetDeletedCampaign = (id: number | undefined) => campaigns.deleted(id);
