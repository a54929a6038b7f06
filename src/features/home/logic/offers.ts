import dayjs from 'dayjs';
import { flagOf, isRecord, textOf } from '@/utils/answer';
import { readDate } from '@/utils/date';

/** Whether the themes are on sale: every year from 21 to 27 February. */
export function areThemesOnSale(now = dayjs()): boolean {
  return now.month() === 1 && now.date() > 20 && now.date() < 28;
}

export interface WrappedEntry {
  link: string;
}

/** The report on a shop's year; nothing once it was viewed, its time has passed, or where there is none. */
export function reportOnOffer(wrapped: object = {}, now = dayjs()): WrappedEntry | undefined {
  const entry: unknown = 'zavlo_2024' in wrapped ? wrapped.zavlo_2024 : undefined;
  if (!isRecord(entry) || flagOf(entry.has_viewed)) return undefined;
  const link = textOf(entry.link);
  const end = readDate(textOf(entry.expires_at) || null);
  return link && end.isValid() && end.isAfter(now) ? { link } : undefined;
}
