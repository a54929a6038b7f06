import { hashKey, useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { refreshQueries } from '@/services/queryCache';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import type { AnalyticsTab } from '../constants';
import type { Period } from '../logic/periods';
import { fetchAnalytics } from './requests';

/** One report, which is fetched once and then kept until the merchant asks for newer ones. `name` tells it from all others. */
export function useAnalyticsDataset(activeTab: AnalyticsTab, dataset: string, { from, to, label }: Period) {
  const location_id = useAppSelector((state) => getCurrentLocation(state)?.id);
  const queryKey = [QUERY_KEYS.ZAVLO_ANALYTICS, { to, from, label, dataset, activeTab, location_id }];
  const { data, isFetching } = useQuery({
    queryKey,
    queryFn: ({ signal }) => fetchAnalytics(activeTab, from, to, dataset, location_id, signal),
    staleTime: Infinity,
  });
  return { report: data, isLoading: data === undefined && isFetching, name: hashKey(queryKey) };
}

/** The reports on show are fetched at once, all others when they are next shown. */
export const refreshAnalytics = () => refreshQueries(QUERY_KEYS.ZAVLO_ANALYTICS);
