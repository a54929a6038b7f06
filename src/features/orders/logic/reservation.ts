import { readDate } from '@/utils/date';

const twoDigits = (count: number) => String(count).padStart(2, '0');

/** "26:05:09" until a reservation ends; the hours may pass a day. One that has ended, or whose end can't be read, has nothing left. */
export function timeLeft(until: string, now = Date.now()): string {
  const seconds = Math.max(0, Math.floor((readDate(until).valueOf() - now) / 1000)) || 0;
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
}
