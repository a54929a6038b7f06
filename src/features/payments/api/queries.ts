import { useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { whileDue } from '@/features/orderEntry/public';
import { fetchAllOrders, useOrderChange, type OrderChangeHandlers } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { queryKey } from '@/services/queryKey';
import { usePagedQuery } from '@/services/usePagedQuery';
import { useWholeList } from '@/services/useWholeList';
import { dispatch } from '@/state/dispatch';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getStoreId } from '@/state/settings/selectors';
import { useSlicePages } from '@/state/useSlicePages';
import { acceptedAnswer } from '@/utils/answer';
import { getApiDateFormat } from '@/utils/date';
import { TRANSACTIONS_PAGINATION_LIMIT as limit } from '../constants';
import { fetchAllSetlements } from '../state/actions';
import { getFormattedSettlements, getSettlementPagination } from '../state/selectors';
import type { MatchOrderRequest, TransactionFilters, TransactionsPage } from '../types';
import { keepMatch, refreshTransactions } from './kept';
import { fetchAllTransactions, getCheckOutTerminal, getPaymentMethods, getStoreTerminals, matchOrderAPI } from './requests';

const asDay = (date: TransactionFilters['from_date']) => (date ? getApiDateFormat(date) : undefined);

function useTransactionsKey(filters: object) {
  const store_id = useAppSelector(getStoreId);
  const location_id = useAppSelector(getCurrentLocation)?.id;
  return { location_id, key: queryKey(QUERY_KEYS.ZAVLOTRANSACTIONS, { ...filters, store_id, location_id }) };
}

/** The payments at the current location, the newest first. */
export function useTransactions(filters: TransactionFilters, enabled = true) {
  const { location_id, key } = useTransactionsKey(filters);
  return usePagedQuery({
    queryKey: key,
    fetchPage: (page, signal) =>
      fetchAllTransactions(
        {
          ...filters,
          from_date: asDay(filters.from_date),
          to_date: asDay(filters.to_date),
          limit,
          location_id,
          page,
        },
        signal,
      )(),
    pageOf: ({ transactions }: TransactionsPage) => transactions,
    pageSize: limit,
    enabled,
  });
}

/** The ten newest payments at the current location. The answer's page says whether there are more. */
export function useRecentTransactions() {
  // Unlike any list of `useTransactions`, which keeps its answers in pages.
  const { location_id, key } = useTransactionsKey({ page: 1 });
  return useWholeList({
    queryKey: key,
    fetch: (signal) => fetchAllTransactions({ limit, location_id }, signal)(),
    rowsOf: ({ transactions }) => transactions.data,
  });
}

/** Records a terminal payment as one for an order, which then reads as paid wherever it shows. */
export function useMatchOrder(order: OrderRecord | undefined, { handleDone, handleFailed, ...handlers }: OrderChangeHandlers<unknown, MatchOrderRequest>) {
  return useOrderChange<MatchOrderRequest>({
    ...handlers,
    order,
    deed: 'Payment',
    send: (match) => whileDue(match.order_id, order?.amount_due, () => matchOrderAPI(match)),
    handleFailed: (problem) => {
      // A colleague may have matched it meanwhile: the lists are not to offer it again.
      if (!problem.isUnsure) refreshTransactions();
      handleFailed?.(problem);
    },
    handleDone: (answer, match) => {
      keepMatch(match);
      dispatch(fetchAllOrders());
      handleDone?.(answer, match);
    },
  });
}

/** What was paid out to the shop from the current location, the newest first. */
export function useSettlements() {
  return useSlicePages({
    rows: useAppSelector((state) => (getSettlementPagination(state).current_page === undefined ? null : getFormattedSettlements(state))),
    getPagination: getSettlementPagination,
    fetch: (page, end) => dispatch(page === 'first' ? fetchAllSetlements('load', 1, end) : fetchAllSetlements('more', page, end)),
    scope: useAppSelector(getCurrentLocation)?.id,
  });
}

/** These belong to the shop as a whole. What they give is wrapped in a `data` of its own; an answer without that is a failure. */
const shopQuery = <Answer>(name: string, fetch: (signal: AbortSignal) => Promise<Answer>) => ({
  queryKey: queryKey(name),
  queryFn: async ({ signal }: { signal: AbortSignal }) => acceptedAnswer(await fetch(signal)),
  retry: 1,
});

/** All terminals of the shop; it has one, or none. */
export const useStoreTerminals = () => useQuery(shopQuery(QUERY_KEYS.ZAVLO_GET_STORE_TERMINAL, getStoreTerminals));
/** The terminal that customers pay into. */
export const useCheckOutTerminal = () => useQuery(shopQuery(QUERY_KEYS.ZAVLO_GET_CHECKOUT_TERMINAL, getCheckOutTerminal));
export const usePaymentMethods = () => useQuery(shopQuery(QUERY_KEYS.ZAVLO_GET_PAYMENTS_METHODS, getPaymentMethods));
