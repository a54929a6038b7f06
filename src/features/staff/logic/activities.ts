import dayjs from 'dayjs';
import { isGiven, textOf } from '@/utils/answer';
import { readDate, type DateValue } from '@/utils/date';
import { makeLowerCase } from '@/utils/text';
import type { StaffActivity } from '../types';

/** What stands before the kind of record in the back end's names for it. */
const NAMESPACE = 'App\\';
const verbs = [
  ['created', 'Added'],
  ['updated', 'Updated'],
  ['deleted', 'Deleted'],
] as const;

function worded(activity: StaffActivity): StaffActivity {
  const subject = makeLowerCase(textOf(activity.subject_type)).slice(NAMESPACE.length);
  const verb = verbs.find(([word]) => makeLowerCase(textOf(activity.description)).includes(word))?.[1];
  if (!verb || !subject) return activity;
  return { ...activity, description: `${verb} ${/^[aeiou]/.test(subject) ? 'an' : 'a'} ${subject}` };
}

/** What staff did, in words for the owner: "Added an order". What they only looked at, and what concerns accounts, is left out. */
export const formatActivity = (activities: StaffActivity[]): StaffActivity[] =>
  activities
    .filter(({ description, subject_type }) => !makeLowerCase(textOf(description)).includes('loaded') && !makeLowerCase(textOf(subject_type)).includes('user'))
    .map(worded);

/** How long ago something happened: the time for the last 24 hours, then "3d ago". An "m" stands for months. */
export function getActivityTimeReference(date: DateValue): string {
  const time = readDate(date);
  if (!isGiven(date) || !time.isValid()) return '';
  const since = (unit: 'day' | 'week' | 'month' | 'year') => dayjs().diff(time, unit);
  const days = since('day');
  if (days < 1) return time.format('h:mm A');
  if (days < 7) return `${days}d ago`;
  if (days < 30) return `${since('week')}w ago`;
  return days < 365 ? `${since('month')}m ago` : `${since('year')}y ago`;
}
