import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { queryCache } from '@/services/queryCache';
import { queryKey } from '@/services/queryKey';
import { useWholeList } from '@/services/useWholeList';
import { dispatch } from '@/state/dispatch';
import { fetchStoreInfo } from '@/state/settings/actions';
import { newestFirst } from '../logic/campaigns';
import { fetchCampaignById, fetchCampaigns, fetchMessingCreditPlans } from './requests';

const campaignsKey = [QUERY_KEYS.ZAVLO_CAMPAIGNS];

/** The shop's SMS and e-mail campaigns, the newest first. */
export const useCampaigns = (enabled?: boolean) =>
  useWholeList({
    queryKey: campaignsKey,
    fetch: (signal) => fetchCampaigns(signal)(),
    rowsOf: ({ campaigns }) => newestFirst(campaigns),
    enabled,
    retry: 1,
  });

/** Loads the campaigns, and the credits that they cost, whenever the screen comes into view. */
export function useFreshCampaigns() {
  useFocusEffect(
    useCallback(() => {
      dispatch(fetchStoreInfo());
      void queryCache.prefetchQuery({ queryKey: campaignsKey, queryFn: ({ signal }) => fetchCampaigns(signal)() });
    }, []),
  );
}

/** One campaign with what became of it. */
export const useCampaign = (id: number | undefined, enabled = true) =>
  useQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_CAMPAIGN_BY_ID, { id }),
    queryFn: ({ signal }) => fetchCampaignById(id ?? '', signal)(),
    enabled: enabled && id !== undefined,
    retry: 1,
  });

/** The bundles of messaging credits that can be bought. */
export const useMessagingCreditPlans = (enabled?: boolean) =>
  useWholeList({
    queryKey: [QUERY_KEYS.ZAVLO_MESSAGING_CREDIT_PLANS],
    fetch: (signal) => fetchMessingCreditPlans(signal)(),
    rowsOf: ({ plans }) => plans,
    enabled,
    retry: 1,
  });
