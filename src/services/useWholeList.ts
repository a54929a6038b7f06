import { useQuery, type QueryKey } from '@tanstack/react-query';
import { endLoad } from './queryCache';
import type { ListState, LoadState } from './usePagedQuery';

interface WholeListOptions<Answer, Row> {
  queryKey: QueryKey;
  fetch: (signal: AbortSignal) => Promise<Answer>;
  /** Where the answer holds its list. */
  rowsOf: (answer: Answer) => Row[];
  enabled?: boolean;
}

/** A list that the back end hands out in one answer: `useWholeList({ queryKey, fetch: fetchTaxes, rowsOf: ({ taxes }) => taxes })`. */
export function useWholeList<Answer, Row>({
  queryKey, fetch, rowsOf, enabled,
}: WholeListOptions<Answer, Row>): ListState<Row> & { answer: Answer | undefined; query: LoadState } {
  const query = useQuery({
    queryKey,
    enabled,
    queryFn: async ({ signal }) => {
      const answer = await fetch(signal);
      // An answer without its list is a failure, not an empty shop.
      if (!Array.isArray(rowsOf(answer) as Row[] | undefined)) throw new Error('The answer holds no list');
      return answer;
    },
    // Here and not below: the rows stay the same ones as long as they hold the same.
    select: (answer) => ({ answer, rows: rowsOf(answer) }),
  });
  const { data, isFetching, isError, isRefetching, refetch } = query;
  return {
    answer: data?.answer,
    query,
    rows: data?.rows ?? none,
    isLoading: data === undefined && (isFetching || !isError),
    isRefreshing: isRefetching,
    failed: isError && !isFetching ? (data === undefined ? 'load' : 'refresh') : undefined,
    refresh: () => { void endLoad(queryKey).then(() => refetch()); },
  };
}

const none: never[] = [];
