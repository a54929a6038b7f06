import { QUERY_KEYS } from '@/constants/queryKeys';
import { keptRecords } from '@/services/keptRecords';
import { queryCache, refreshQueries } from '@/services/queryCache';
import { queryKey } from '@/services/queryKey';
import { dispatch } from '@/state/dispatch';
import { fetchStoreInfo } from '@/state/settings/actions';
import { readTerminal } from '../logic/readTerminal';
import type { CustomerChargeAnswer, MatchOrderRequest, PaymentChannel, PaymentMethodsAnswer, TerminalAccount, Transaction } from '../types';

/** After a change of an order, the orders area refreshes these itself. */
export const refreshTransactions = () => refreshQueries(QUERY_KEYS.ZAVLOTRANSACTIONS);

const payments = keptRecords<Transaction>({ record: { key: QUERY_KEYS.ZAVLOTRANSACTIONS, field: 'transaction' }, lists: [QUERY_KEYS.ZAVLOTRANSACTIONS] });
/** After a payment was matched: on a slow line the lists would offer it for another order. */
export const keepMatch = ({ transaction_id, order_id }: MatchOrderRequest) => payments.saved(transaction_id, { order_id });

/** The terminal is one of the payment methods. */
export function refreshPaymentMethods() {
  refreshQueries(QUERY_KEYS.ZAVLO_GET_STORE_TERMINAL, QUERY_KEYS.ZAVLO_GET_CHECKOUT_TERMINAL);
  // Ends when those on the screen have come.
  return queryCache.invalidateQueries({ queryKey: [QUERY_KEYS.ZAVLO_GET_PAYMENTS_METHODS] });
}

/** Where the answer for all payment methods holds each of them. */
const groupOf: Record<PaymentChannel, 'online' | 'offline'> = { paystack: 'online', terminal: 'offline', bank_transfer: 'offline' };

/** After a method was switched or its charge moved: it shows at once as the answer says, the rest is fetched again. */
export function keepCustomerCharge(channel: PaymentChannel, { charge_customer, payment_settings }: NonNullable<CustomerChargeAnswer['data']>) {
  queryCache.setQueryData<PaymentMethodsAnswer>(queryKey(QUERY_KEYS.ZAVLO_GET_PAYMENTS_METHODS), (kept) => {
    const group = groupOf[channel];
    const methods = kept?.data?.[group];
    const method = methods?.[channel];
    if (!kept || !method) return kept;
    const changed = { ...method, charge_customer: charge_customer ?? method.charge_customer, enabled: payment_settings?.[channel] ?? method.enabled };
    return { ...kept, data: { ...kept.data, [group]: { ...methods, [channel]: changed } } };
  });
  return refreshPaymentMethods();
}

/** After a terminal was created or linked. The shop's own record says whether a sale can be paid on one. */
export function refreshNewTerminal(): void {
  void refreshPaymentMethods();
  dispatch(fetchStoreInfo());
}

/** After a number for payment alerts was added or removed. Ends when they have come. */
export const refreshNotificationNumbers = () => queryCache.invalidateQueries({ queryKey: [QUERY_KEYS.ZAVLO_GET_CHECKOUT_TERMINAL] });

/** Of the terminal that was shown last; none where it has not been loaded. */
export const keptTerminalId = () =>
  readTerminal(queryCache.getQueryData<{ data?: TerminalAccount | null }>(queryKey(QUERY_KEYS.ZAVLO_GET_CHECKOUT_TERMINAL))?.data).id;
