import { useQuery } from '@tanstack/react-query';
import { banks } from '@/constants/banks';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { setBankInfo } from '@/state/settings/actions';
import { hasSettlementAccount } from '@/state/settings/selectors';
import { listOf } from '@/utils/answer';
import { fetchBanks, fetchSettlementAccount } from './requests';

/**
 * Loads the shop's settlement account where the app knows of none: that may have failed at its start, and whoever seems to have none may enter one
 * without being verified. `isKnown` says that there is one, or really none.
 */
export function useMissingAccount() {
  const hasAccount = useAppSelector(hasSettlementAccount);
  const query = useQuery({
    queryKey: [QUERY_KEYS.ZAVLO_BANKS, 'settlement account'],
    queryFn: async ({ signal }) => {
      const account = await fetchSettlementAccount(signal);
      dispatch(setBankInfo(account));
      return account;
    },
    enabled: !hasAccount,
    gcTime: 0,
    retry: 1,
  });
  return { query, isKnown: hasAccount || query.isSuccess };
}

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
