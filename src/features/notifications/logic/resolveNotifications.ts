import dayjs, { type Dayjs } from 'dayjs';
import { readDate } from '@/utils/date';
import type { Notification } from '../types';
import { readNotification } from './readNotification';

/** A row of the list: the heading of a day, or a notification of that day. */
export type NotificationRow =
  | { id: string; title: string; notification?: undefined }
  | { id: string; notification: Notification; isLast: boolean; title?: undefined };

/** What comes without a date has come just now. */
const dateOf = (notification: Notification, now: Dayjs) => {
  const date = readDate(readNotification(notification).createdAt || null);
  return date.isValid() ? date : now;
};
const titleOf = (day: Dayjs, now: Dayjs) =>
  day.isSame(now, 'day') ? 'Today' : day.toDate().toLocaleDateString(undefined, { month: 'long', day: 'numeric', year: 'numeric' });

/** The newest first, each day under a heading of its own. */
export function resolveNotifications(notifications: readonly Notification[]): NotificationRow[] {
  const now = dayjs();
  const sorted = notifications
    .map((notification) => ({ notification, date: dateOf(notification, now) }))
    .sort((one, other) => other.date.valueOf() - one.date.valueOf());
  const days = sorted.map(({ date }) => date.format('YYYY-MM-DD'));
  return sorted.flatMap(({ notification, date }, place): NotificationRow[] => {
    const day = days[place]!;
    const row = { id: `notification ${readNotification(notification).id || place}`, notification, isLast: days[place + 1] !== day };
    return days[place - 1] === day ? [row] : [{ id: day, title: titleOf(date, now) }, row];
  });
}
