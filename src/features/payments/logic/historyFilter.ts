import dayjs from 'dayjs';
import { TransactionChannelsSelectOption } from '../constants';

export interface HistoryFilter {
  /** Days as "YYYY-MM-DD", both included. */
  from: string;
  to: string;
  /** Null for all channels; the empty text once the merchant has chosen none. */
  channel: string | null;
}

/** The last month. The same day of a shorter month is its last one. A link may name a channel that there is not. */
export const defaultFilter = (defaultChannel: unknown): HistoryFilter => ({
  from: dayjs().subtract(1, 'month').format('YYYY-MM-DD'),
  to: dayjs().format('YYYY-MM-DD'),
  channel: TransactionChannelsSelectOption.find(({ value }) => value === defaultChannel)?.value ?? null,
});
