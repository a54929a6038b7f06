import { QUERY_KEYS } from '@/constants/queryKeys';
import { queryCache } from '@/services/queryCache';
import { dispatch } from '@/state/dispatch';
import { fetchStoreInfo } from '@/state/settings/actions';

const refresh = (name: string) => { void queryCache.invalidateQueries({ queryKey: [name] }); };

/** After a change of an order, the orders area refreshes these itself. */
export const refreshTransactions = () => refresh(QUERY_KEYS.ZAVLOTRANSACTIONS);

/** After a change of a payment method or of who pays its charges: the terminal is one of them. */
export function refreshPaymentMethods(): void {
  for (const name of [QUERY_KEYS.ZAVLO_GET_STORE_TERMINAL, QUERY_KEYS.ZAVLO_GET_CHECKOUT_TERMINAL, QUERY_KEYS.ZAVLO_GET_PAYMENTS_METHODS]) refresh(name);
}

/** After a terminal was created or linked. The shop's own record says whether a sale can be paid on one. */
export function refreshNewTerminal(): void {
  refreshPaymentMethods();
  dispatch(fetchStoreInfo());
}

/** After a number for payment alerts was added or removed. */
export const refreshNotificationNumbers = () => refresh(QUERY_KEYS.ZAVLO_GET_CHECKOUT_TERMINAL);
