import { hashKey, useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import type { AnalyticsTab } from '../constants';
import type { Period } from '../logic/periods';
import { fetchAnalytics } from './requests';

/** One report, which is fetched once and then kept until `refreshFigures`. `name` tells it from all others. */
export function useAnalyticsDataset(activeTab: AnalyticsTab, dataset: string, { from, to, label }: Period) {
  const location_id = useAppSelector((state) => getCurrentLocation(state)?.id);
  const queryKey = [QUERY_KEYS.ZAVLO_ANALYTICS, { to, from, label, dataset, activeTab, location_id }];
  const { data, isFetching } = useQuery({
    queryKey,
    queryFn: ({ signal }) => fetchAnalytics(activeTab, from, to, dataset, location_id, signal),
    staleTime: Infinity,
    // A page of nine has no place for nine offers to try again.
    retry: 3,
  });
  return { report: data, isLoading: data === undefined && isFetching, name: hashKey(queryKey) };
}
