import type { OrderRecord } from '@/features/orders/types';
import { isRecord, onceEach, reader, recordsOf, textOf, textsOf } from '@/utils/answer';
import { readDate } from '@/utils/date';
import { amountOf } from '@/utils/money';

/** The shop's money, in its currency. */
export const readSummary = reader(({ pending, online, offline }) => ({ pending: amountOf(pending), online: amountOf(online), offline: amountOf(offline) }));

const inWords = (date: unknown, format: string) => (textOf(date) && readDate(textOf(date)).isValid() ? readDate(textOf(date)).format(format) : '');

/** What is shown of a settlement. */
export const readSettlement = reader(({ id, total, transaction_date, created_at, account_number, bank, settlement_info }) => ({
  total: amountOf(total),
  transaction_date: textOf(transaction_date),
  /** "05 March, 2024": the day that it covers. */
  day: inWords(transaction_date, 'DD MMMM, YYYY'),
  /** "6/03/2024 • 09:05": when it was paid out. */
  paidAt: inWords(created_at, 'D/MM/YYYY • HH:mm'),
  account_number: textOf(account_number),
  bank: textOf(bank),
  /** False for what is not among the settlements that were fetched. */
  isThere: id !== undefined,
  /** Those whose money it covers, once they were fetched. One that was paid in parts comes with each of them. */
  orders: (isRecord(settlement_info) ? onceEach(recordsOf(settlement_info.orders)) : []) as unknown as OrderRecord[],
}));

/** Whose order it is, by the last name. One who gave only a first name keeps the space before it. */
export function settledBuyer(order: OrderRecord): string {
  const { first_name = '', last_name = '' } = textsOf(order.customer_details, ['first_name', 'last_name']);
  return first_name || last_name ? `${last_name} ${first_name}` : 'Unnamed Customer';
}

/** The day that a screen was opened for: it becomes part of an address, and a link may name anything in its place. */
export const settledDay = (day: unknown) => (/^\d{4}-\d\d-\d\d([ T][\d:.]+Z?)?$/.test(textOf(day)) ? textOf(day) : undefined);
