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

const quarter = (day: Dayjs) => day.startOf('month').subtract(day.month() % 3, 'month');
const beginnings = [(day: Dayjs) => day.startOf('week'), (day: Dayjs) => day.startOf('month'), quarter, (day: Dayjs) => day.startOf('year')];

/** Right before: the whole of the last week, month, quarter or year, of one that has only begun too. Of any other period, as many days. */
export function previous(period: Period): Period {
  const [from, to] = [dayjs(period.from), dayjs(period.to)];
  const last = from.subtract(1, 'day');
  const begin = beginnings.find((start) => dayOf(start(to)) === period.from);
  return { from: dayOf(begin ? begin(last) : from.subtract(lengthOf(period), 'day')), to: dayOf(last) };
}

/** As many days of `past` as `period` has had so far: three days sell less than a month. */
export function soFar(past: Period, period: Period): Period {
  const to = dayOf(dayjs(past.from).add(lengthOf(period) - 1, 'day'));
  return { from: past.from, to: to < past.to ? to : past.to };
}

/** The back end counts in its own time zone and writes each day from 23:00 of the one before. */
export const rangeOf = ({ from, to }: Period) => ({ from: `${dayOf(dayjs(from).subtract(1, 'day'))} 23:00`, to: `${to} 22:59` });

/** What a chart has a bar for: days, of a longer period weeks and of a year months. What stands beside another one has the same. */
export function partsOf(period: Period, beside: Period): (Period & { label: string })[] {
  const length = Math.max(lengthOf(period), lengthOf(beside));
  const unit = length <= 31 ? 'day' : length <= 92 ? 'week' : 'month';
  const label = length <= 7 ? 'ddd' : unit === 'month' ? 'MMM' : 'MMM D';
  const parts = [];
  for (let start = dayjs(period.from); dayOf(start) <= period.to; start = start.endOf(unit).add(1, 'day').startOf('day')) {
    const end = dayOf(start.endOf(unit));
    parts.push({ from: dayOf(start), to: end < period.to ? end : period.to, label: start.format(label) });
  }
  return parts;
}
