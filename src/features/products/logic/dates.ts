import { readDate, type DateValue } from '@/utils/date';

const counted = (count: number, word: string) => `${count} ${word}${count > 1 ? 's' : ''}`;

function age(days: number): string {
  const weeks = Math.floor(days / 7);
  if (days > 7) return counted(weeks, 'week');
  return weeks > 0 ? `${counted(weeks, 'week')} and ${counted(days % 7, 'day')}` : counted(days, 'day');
}

/** "Today as at 14:20.", "2 days ago as at 14:20.", "on 05/03/2024.". Days are those that have passed since, not those of the calendar. */
export function formatActivityLogDate(date: DateValue): string {
  const time = readDate(date ?? null);
  if (!time.isValid()) return '';
  const days = Math.floor((Date.now() - time.valueOf()) / 86_400_000);
  if (days > 14) return `on ${time.format('DD/MM/YYYY')}.`;
  const day = days < 1 ? 'Today' : days === 1 ? 'Yesterday' : `${age(days)} ago`;
  return `${day} as at ${time.format('HH:mm')}.`;
}

const rangeOf = (unit: 'week' | 'month') => (date: DateValue) => {
  const [start, end] = [readDate(date).startOf(unit), readDate(date).endOf(unit)].map((day) => day.format('YYYY-MM-DD'));
  return { start: start!, end: end! };
};
/** From Sunday to Saturday. */
export const getWeekRange = rangeOf('week');
export const getMonthRange = rangeOf('month');
