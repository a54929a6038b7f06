import type { OrderRecord } from '@/features/orders/types';
import { isRecord, reader, recordsOf, textOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';

/** The shop's money, in its currency. */
export const readSummary = reader(({ pending, online, offline }) => ({ pending: amountOf(pending), online: amountOf(online), offline: amountOf(offline) }));

/** What is shown of a settlement. */
export const readSettlement = reader(({ total, transaction_date, created_at, account_number, bank, settlement_info }) => ({
  total: amountOf(total),
  transaction_date: textOf(transaction_date),
  created_at: textOf(created_at),
  account_number: textOf(account_number),
  bank: textOf(bank),
  /** Those whose money it covers, once they were fetched. */
  orders: (isRecord(settlement_info) ? recordsOf(settlement_info.orders) : []) as unknown as OrderRecord[],
}));
