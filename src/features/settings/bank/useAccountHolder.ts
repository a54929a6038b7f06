import { useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { problemOf } from '@/services/rest';
import { textOf } from '@/utils/answer';
import { verifyBankAccount } from '../api/requests';
import { ACCOUNT_NUMBER_LENGTH } from './settlementAccount';

/** In whose name an account is held, as its bank says. An answer for another bank or number never counts, and none is kept. */
export function useAccountHolder(bank_code: string, account_number: string, isWanted: boolean) {
  const isWhole = bank_code !== '' && account_number.length === ACCOUNT_NUMBER_LENGTH;
  const { data, isFetching, error, isError } = useQuery({
    queryKey: [QUERY_KEYS.ZAVLO_BANKS, 'holder', { bank_code, account_number }],
    queryFn: async ({ signal }) => {
      const name = textOf((await verifyBankAccount({ account_number, bank_code }, signal))?.data?.account_name);
      if (!name) throw new Error('The answer names nobody');
      return name;
    },
    enabled: isWanted && isWhole,
    gcTime: 0,
    staleTime: Infinity,
  });
  const hasFailed = isWanted && isWhole && isError;
  return {
    holder: isWanted && isWhole ? data : undefined,
    isLooking: isFetching,
    problem: hasFailed ? problemOf(error).text || 'An error occured while verifying your account, please try again.' : undefined,
  };
}
