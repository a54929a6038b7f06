import dayjs, { type Dayjs } from 'dayjs';
import { getApiDateFormat, readDate } from '@/utils/date';

/** Days as "2024-03-05", both part of it; without them it is all time. */
export interface Period {
  from?: string;
  to?: string;
  label: string;
}

export const currentPeriodLabels = ['This week', 'Last week', 'This month', 'Last month', 'This quarter', 'Last quarter', 'This year', 'Last year'] as const;

/** Weeks begin on Sunday. */
const beginnings = {
  week: (day: Dayjs) => day.startOf('week'),
  month: (day: Dayjs) => day.startOf('month'),
  quarter: (day: Dayjs) => day.startOf('month').subtract(day.month() % 3, 'month'),
  year: (day: Dayjs) => day.startOf('year'),
};

/** The days that a label of the period menus stands for. */
export function funcCurrentPeriodSelect(label: string): [from: string | undefined, to: string | undefined, label: string] {
  const [which, unit] = label.toLowerCase().split(' ');
  const beginningOf = beginnings[unit as keyof typeof beginnings] as ((day: Dayjs) => Dayjs) | undefined;
  if (!beginningOf) return [undefined, undefined, label];
  const today = dayjs();
  const end = which === 'last' ? beginningOf(today).subtract(1, 'day') : today;
  return [getApiDateFormat(beginningOf(end).toDate(), 1), getApiDateFormat(end.toDate(), 1), label];
}

export function periodOf(label: string): Period {
  const [from, to] = funcCurrentPeriodSelect(label);
  return { from, to, label };
}

/** The back end's periods begin at 23:00 on the day before. What it leaves out counts as now. */
export function getPeriodString(from?: string | null, to?: string | null): string {
  const dayOf = (date: string | null | undefined) => (date && readDate(date).isValid() ? readDate(date) : undefined);
  const start = dayOf(from)?.add(1, 'day') ?? dayjs();
  const end = dayOf(to) ?? dayjs();
  const withYear = (day: Dayjs, isNeeded: boolean) => day.format(isNeeded ? 'MMM D, YYYY' : 'MMM D');
  const areApart = start.year() !== end.year();
  const [first, last] = [withYear(start, areApart), withYear(end, areApart || end.year() !== dayjs().year())];
  return first === last ? first : `${first} - ${last}`;
}
