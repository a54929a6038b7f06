import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { DATE_FORMAT } from '@/constants/values';

dayjs.extend(advancedFormat);

export type DateValue = Date | string | number | null | undefined;

/** The back end writes "2024-03-05 14:20:00" and Instagram "2024-03-05T14:20:00+0000", which not every script engine reads. "0000-00-00" is its word for none. */
const readable = (text: string) => (text.startsWith('0000') ? '' : text).replace(' ', 'T').replace(/(T.*[+-]\d\d)(\d\d)$/, '$1:$2');
export const readDate = (value: DateValue) => dayjs(typeof value === 'string' ? readable(value) : value);

/** A session without an expiry, or with one that can't be read, counts as expired. */
export function checkExpired(expiry: DateValue): boolean {
  if (!expiry) return true;
  const instant = readDate(expiry);
  return !instant.isValid() || !dayjs().isBefore(instant);
}

const apiFormats = [DATE_FORMAT, 'YYYY-MM-DD'];
const friendlyFormats = ['MMM DD YYYY', 'DD MMM YYYY'];

/** A date as the back end takes it: format 0 with the day first, 1 with the year first. */
export function getApiDateFormat(date: DateValue = new Date(), format: unknown = 0, withTime = false): string {
  const pattern = apiFormats[format as number];
  // Any other format gives the value itself back; callers that pass one never show it.
  return pattern ? readDate(date).format(withTime ? `${pattern} HH:mm` : pattern) : (date as string);
}

export function getFriendlyDate(date: DateValue, format: unknown = 0, withTime = false): string {
  if (!date || !readDate(date).isValid()) return 'No date set';
  const pattern = friendlyFormats[format as number];
  return pattern ? readDate(date).format(withTime ? `${pattern}, HH:mm` : pattern) : (date as string);
}

/** Whole days, negative for a date to come. */
export const getNumberOfDaysPassedSinceDate = (date: DateValue) => Math.trunc((Date.now() - readDate(date).valueOf()) / 86_400_000) || 0;
export const incrementDateByDays = (date: DateValue, days: number) => readDate(date).add(days, 'day').toDate();

export const parseApiDateToLocalFormat = (date: string) => readDate(date).format('DD/MM/YY');
export const parseApiDateToDescriptiveFormat = (date: string) => readDate(date).format('dddd Do MMMM, YYYY');
export const parseApiDateToDescriptiveDateAndTime = (date: DateValue) => readDate(date).format('DD MMMM, YYYY   HH:mm');
