import { flagOf, idOf, isRecord, reader, textOf } from '@/utils/answer';
import { parseApiDateToDescriptiveDateAndTime, readDate } from '@/utils/date';
import { amountOf } from '@/utils/money';

const partOf = (value: unknown) => (isRecord(value) ? value : {});

/** What is shown and counted of a payment. */
export const readTransaction = reader((transaction) => {
  const { amount, currency_code, currency, channel, method, settled, order_id, created_at } = transaction;
  const [customer, order, meta] = [partOf(transaction.customer), partOf(transaction.order), partOf(transaction.meta)];
  const orderId = idOf(order_id) || undefined;
  return {
    /** Who paid. An empty name is one. */
    payer: textOf(customer.name ?? meta.sender_name ?? 'Customer'),
    amount: amountOf(amount),
    /** Of the list and of the details; both may be missing. */
    currency_code: textOf(currency_code) || undefined,
    currency: textOf(currency) || undefined,
    channel: textOf(channel),
    method: textOf(method),
    isSettled: flagOf(settled),
    order_id: orderId,
    /** It came on the terminal, and nobody has said yet what it was for. */
    isUnmatched: channel === 'TERMINAL' && orderId === undefined,
    /** The sales channel of its order. */
    origin: textOf(order.origin),
    /** "05 March, 2024   14:20" */
    time: readDate(textOf(created_at)).isValid() ? parseApiDateToDescriptiveDateAndTime(textOf(created_at)) : '',
    sender_bank: textOf(meta.sender_bank),
    sender_bank_account_number: textOf(meta.sender_bank_account_number),
    narration: textOf(meta.narration),
  };
});
