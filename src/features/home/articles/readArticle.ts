import { isRecord, listOf, reader, textOf } from '@/utils/answer';
import { readDate, type DateValue } from '@/utils/date';

/** "Mar, 05"; nothing for what is not a date. */
export function parseDate(date: DateValue): string {
  const day = readDate(date);
  return day.isValid() ? day.format('MMM, DD') : '';
}

/** The service leaves the scheme out of a picture's address. */
const getAbsoluteArticleImageUrl = (url: string) => (url.startsWith('//') ? `https:${url}` : url);

/** Any record within a record, however deep, gives its field or nothing. */
const inside = (record: unknown, ...names: string[]): unknown => names.reduce((value, name) => (isRecord(value) ? value[name] : undefined), record);

export const readArticle = reader((entry) => ({
  /** Without fields there is nothing to open. */
  isWhole: isRecord(entry.fields),
  title: textOf(inside(entry, 'fields', 'title')),
  slug: textOf(inside(entry, 'fields', 'slug')),
  tag: textOf(listOf(inside(entry, 'fields', 'tags') as unknown[])[0]),
  picture: getAbsoluteArticleImageUrl(textOf(inside(entry, 'fields', 'featuredImage', 'fields', 'file', 'url'))),
  createdAt: textOf(inside(entry, 'sys', 'createdAt')),
  date: parseDate(textOf(inside(entry, 'sys', 'createdAt')) || null),
}));
export type Article = ReturnType<typeof readArticle>;
