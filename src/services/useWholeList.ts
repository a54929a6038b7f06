import { hashKey, useQuery, type QueryKey, type UseQueryResult } from '@tanstack/react-query';
import { listOf } from '@/utils/answer';
import { endLoad } from './queryCache';
import type { ListState, LoadState } from './usePagedQuery';

interface WholeListOptions<Answer, Row> {
  queryKey: QueryKey;
  fetch: (signal: AbortSignal) => Promise<Answer>;
  /** Where the answer holds its list. */
  rowsOf: (answer: Answer) => Row[];
  enabled?: boolean;
  /** How often a failed load is repeated by itself, where the merchant may see no list that offers it. */
  retry?: number;
}

type Loaded = Pick<UseQueryResult<unknown, unknown>, 'data' | 'isEnabled' | 'isError' | 'isFetching' | 'isRefetching' | 'refetch'>;

/**
 * What one record holds as a list, such as a product's variations: `rows` are those of the query's answer. Without an id nothing is asked
 * for, and nothing is there.
 */
export const listStateOf = <Row>({ data, isEnabled, isError, isFetching, isRefetching, refetch }: Loaded, rows: Row[]): ListState<Row> => ({
  rows,
  isLoading: data === undefined && isEnabled && (isFetching || !isError),
  isRefreshing: isRefetching,
  failed: isError && !isFetching ? (data === undefined ? 'load' : 'refresh') : undefined,
  refresh: () => {
    void refetch();
  },
});

/** For a list that is not pulled down: it loads again only where it offers another try. */
export const withoutPull = <Row>({ refresh, ...list }: ListState<Row>) => ({ ...list, refresh: list.failed ? refresh : undefined });

/** A list that the back end hands out in one answer: `useWholeList({ queryKey, fetch: fetchTaxes, rowsOf: ({ taxes }) => taxes })`. */
export function useWholeList<Answer, Row>({
  queryKey,
  fetch,
  rowsOf,
  enabled,
  retry = 0,
}: WholeListOptions<Answer, Row>): ListState<Row> & { answer: Answer | undefined; query: LoadState } {
  const query = useQuery({
    queryKey,
    enabled,
    retry,
    queryFn: async ({ signal }) => {
      const answer = await fetch(signal);
      // An answer without its list is a failure, not an empty shop.
      if (!Array.isArray(rowsOf(answer) as Row[] | undefined)) throw new Error('The answer holds no list');
      return answer;
    },
    // Here and not below: the rows stay the same ones as long as they hold the same.
    select: (answer) => ({ answer, rows: listOf(rowsOf(answer)) }),
  });
  return {
    ...listStateOf(query, query.data?.rows ?? none),
    of: hashKey(queryKey),
    answer: query.data?.answer,
    query,
    refresh: () => {
      void endLoad(queryKey).then(() => query.refetch());
    },
  };
}

const none: never[] = [];
