import { readDate } from '@/utils/date';
import type { OrderHistoryEntry, OrderRecord } from '../types';

/** "Mar 05 2024 - 14:07 PM"; empty for a time that can't be read. */
export function editTimeOf({ created_at }: OrderHistoryEntry): string {
  const time = readDate(created_at);
  return time.isValid() ? time.format('MMM DD YYYY - HH:mm A') : '';
}

/** The order as it was before an edit; the latest where the entry holds none. */
export const versionOf = (latest: OrderRecord, entry: OrderHistoryEntry | undefined): OrderRecord =>
  entry?.order ? { ...entry.order, items: entry.order_items, formattedOrderDate: editTimeOf(entry) } : latest;
