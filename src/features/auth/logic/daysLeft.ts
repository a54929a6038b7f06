import { readDate } from '@/utils/date';

const DAYS_TO_RECOVER = 14;

/** How many days a deleted account can still be recovered. Whole days on the user's own clock; below zero once it is too late. */
export const daysLeft = (deletedAt: string) => DAYS_TO_RECOVER - readDate(new Date()).diff(readDate(deletedAt), 'day');
