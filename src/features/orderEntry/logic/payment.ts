import { TRANSACTION_MODES, TRANSACTION_MODES_TERMINAL, type TransactionMode } from '@/features/orders/constants';
import type { OrderRecord } from '@/features/orders/types';
import { getApiDateFormat } from '@/utils/date';
import type { Amount } from '@/utils/money';
import type { RecordPaymentRequest } from '../types';

export const paymentModes = (hasTerminal: boolean) => (hasTerminal ? TRANSACTION_MODES_TERMINAL : TRANSACTION_MODES);

/** How a payment is likely to come. An order that names a way was paid on the terminal; a shop without one has none to choose. */
export const likelyMethod = (hasTerminal: boolean, transactionMethod?: string | null): TransactionMode =>
  hasTerminal && transactionMethod !== '' ? 'TERMINAL' : 'BANK';

/** A bank transfer that the merchant confirms today. */
export const transferFor = ({ id, customer_id, amount_due }: OrderRecord, amount: Amount): RecordPaymentRequest => ({
  method: 'BANK',
  customer_id,
  amount,
  order_id: id,
  due: amount_due,
  transaction_date: getApiDateFormat(),
});
