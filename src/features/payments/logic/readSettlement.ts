import type { OrderRecord } from '@/features/orders/types';
import { isRecord, reader, recordsOf, textOf } from '@/utils/answer';
import { readDate } from '@/utils/date';
import { amountOf } from '@/utils/money';

/** The shop's money, in its currency. */
export const readSummary = reader(({ pending, online, offline }) => ({ pending: amountOf(pending), online: amountOf(online), offline: amountOf(offline) }));

const inWords = (date: unknown, format: string) => (textOf(date) && readDate(textOf(date)).isValid() ? readDate(textOf(date)).format(format) : '');

/** What is shown of a settlement. */
export const readSettlement = reader(({ total, transaction_date, created_at, account_number, bank, settlement_info }) => ({
  total: amountOf(total),
  transaction_date: textOf(transaction_date),
  /** "05 March, 2024": the day that it covers. */
  day: inWords(transaction_date, 'DD MMMM, YYYY'),
  /** "6/03/2024 • 09:05": when it was paid out. */
  paidAt: inWords(created_at, 'D/MM/YYYY • HH:mm'),
  account_number: textOf(account_number),
  bank: textOf(bank),
  /** Those whose money it covers, once they were fetched. */
  orders: (isRecord(settlement_info) ? recordsOf(settlement_info.orders) : []) as unknown as OrderRecord[],
}));
