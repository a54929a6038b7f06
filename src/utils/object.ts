import isEqual from 'react-fast-compare';

type Json = Record<string, unknown>;

/** Whether two values hold the same, however deep. */
export const areObjectsEqual = (one: unknown, other: unknown): boolean => isEqual(one, other);

/** The field, unless it is missing or null: 0, false and the empty text are values. Nothing uses it so far. */
export const safelyExtractField = (record: object | null | undefined, key: string, fallback: unknown = null): unknown =>
  (record as Json | null | undefined)?.[key] ?? fallback;

/** The items by one of their fields; a later one replaces an earlier one with the same. */
export const resolveArrayToObject = <Item extends object>(list: Item[] = [], key = ''): Record<string, Item> =>
  Object.fromEntries(list.map((item) => [String((item as Json)[key]), item]));
