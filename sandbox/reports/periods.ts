import dayjs, { type Dayjs } from 'dayjs';

/** Both days belong to it, as in "2026-05-10". */
export interface Period {
  from: string;
  to: string;
}

const dayOf = (time: Dayjs) => time.format('YYYY-MM-DD');
const lengthOf = ({ from, to }: Period) => dayjs(to).diff(from, 'day') + 1;

export const within =
  ({ from, to }: Period) =>
  ({ created_at }: { created_at: string }) => {
    const day = created_at.slice(0, 10);
    return day >= from && day <= to;
  };

/** The same number of days, right before. */
export const previous = (period: Period): Period => ({
  from: dayOf(dayjs(period.from).subtract(lengthOf(period), 'day')),
  to: dayOf(dayjs(period.from).subtract(1, 'day')),
});

/** The back end counts in its own time zone and writes each day from 23:00 of the one before. */
export const rangeOf = ({ from, to }: Period) => ({ from: `${dayOf(dayjs(from).subtract(1, 'day'))} 23:00`, to: `${to} 22:59` });

/** What a chart has a bar for: days, of a longer period weeks and of a year months. */
export function partsOf(period: Period): (Period & { label: string })[] {
  const length = lengthOf(period);
  const unit = length <= 31 ? 'day' : length <= 92 ? 'week' : 'month';
  const label = length <= 7 ? 'ddd' : unit === 'month' ? 'MMM' : 'MMM D';
  const parts = [];
  for (let start = dayjs(period.from); dayOf(start) <= period.to; start = start.endOf(unit).add(1, 'day').startOf('day')) {
    const end = dayOf(start.endOf(unit));
    parts.push({ from: dayOf(start), to: end < period.to ? end : period.to, label: start.format(label) });
  }
  return parts;
}
