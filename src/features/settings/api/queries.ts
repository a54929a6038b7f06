import { useQuery } from '@tanstack/react-query';
import { banks } from '@/constants/banks';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { listOf } from '@/utils/answer';
import { fetchBanks } from './requests';

/** The banks that an account can be at. The back end's list may be empty: then the app's own stands for it. */
export const useBanks = () =>
  useQuery({
    queryKey: [QUERY_KEYS.ZAVLO_BANKS],
    queryFn: async ({ signal }) => {
      const answer = await fetchBanks(signal);
      const listed = listOf(answer);
      return listed.length > 0 ? listed : banks;
    },
    retry: 1,
  });
