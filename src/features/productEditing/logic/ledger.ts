import { LEDGER_SOURCE_ORDER } from '@/features/products/constants';
import { getMonthRange, getWeekRange } from '@/features/products/public';
import { idOf, isRecord, reader, textOf } from '@/utils/answer';
import { getApiDateFormat, readDate } from '@/utils/date';
import { amountOf } from '@/utils/money';

export type TimeFrame = 'today' | 'week' | 'month';

export const timeFrameLabel = (frame: TimeFrame) => (frame === 'today' ? 'Today' : `This ${frame}`);

/** The first and the last day of the time frame in which `now` lies. */
export function rangeOf(frame: TimeFrame, now = new Date()): { from_date: string; to_date: string } {
  const today = getApiDateFormat(now, 1);
  const { start, end } = frame === 'today' ? { start: today, end: today } : (frame === 'week' ? getWeekRange : getMonthRange)(now);
  return { from_date: start, to_date: end };
}

function nameOf(user: unknown): string {
  const { name, first_name, last_name } = isRecord(user) ? user : {};
  return textOf(name) || [first_name, last_name].map(textOf).filter(Boolean).join(' ') || 'user';
}

/** One movement of stock, as the ledger tells it. */
export const readLedgerEntry = reader(({ source_type, source_id, action, quantity, quantity_before, quantity_after, user, created_at }) => {
  const isOrder = source_type === LEDGER_SOURCE_ORDER;
  const time = readDate(textOf(created_at));
  return {
    /** The one that caused it. */
    orderId: isOrder ? idOf(source_id) : undefined,
    isSale: isOrder && action === 'sold',
    name: nameOf(user),
    action: textOf(action),
    quantity: Math.abs(amountOf(quantity)),
    before: amountOf(quantity_before),
    after: amountOf(quantity_after),
    /** The hours count to 23, and are marked all the same. */
    date: time.isValid() ? time.format('D/MM/YYYY [at] HH:mmA') : '',
  };
});
