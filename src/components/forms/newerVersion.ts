import { areObjectsEqual } from '@/utils/object';

type Json = Record<string, unknown>;

const isPlain = (value: unknown): value is Json => typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
const isEmpty = (value: unknown) => value === undefined || value === null || value === '';
const keysOf = (...records: object[]) => [...new Set(records.flatMap(Object.keys))];

/** Whether the merchant would see no difference: a field typed into and emptied again holds "" where the record holds nothing. */
export function isSame(one: unknown, other: unknown): boolean {
  if (isEmpty(one) || isEmpty(other)) return isEmpty(one) && isEmpty(other);
  if (Array.isArray(one) && Array.isArray(other)) return one.length === other.length && one.every((item, index) => isSame(item, other[index]));
  if (isPlain(one) && isPlain(other)) return keysOf(one, other).every((key) => isSame(one[key], other[key]));
  return areObjectsEqual(one, other);
}

/** Whether a field holds a part of the form with fields of its own, such as an address, and not another record that was chosen instead. */
const isPart = (one: unknown, other: unknown): boolean =>
  isPlain(one) && isPlain(other) && one.id === other.id && areObjectsEqual(Object.keys(one).sort(), Object.keys(other).sort());

type Row = Json & { id: number | string };
const isStoredRow = (row: unknown): row is Row => isPlain(row) && !isEmpty(row.id);
const hasIds = (list: unknown): list is Row[] => Array.isArray(list) && list.every(isStoredRow);

/**
 * Rows that somebody else has added come to the merchant's own; those that were deleted, on either side, stay away unless they were changed here. A
 * row that is in both is the same record, though answers may differ in the fields that they hold of it.
 */
function followRows(shown: unknown[], before: Row[], next: Row[]): unknown[] {
  const [old, newer] = [before, next].map((rows) => new Map(rows.map((row) => [row.id, row])));
  const kept = shown.flatMap((row) => {
    const [was, is] = isStoredRow(row) ? [old!.get(row.id), newer!.get(row.id)] : [];
    if (was && is) return [isSame(row, was) ? is : follow(row as Row, was, is)];
    return was && isSame(row, was) ? [] : [row];
  });
  const known = new Set([...shown.filter(isStoredRow), ...before].map(({ id }) => id));
  return [...kept, ...next.filter(({ id }) => !known.has(id))];
}

/** Records by their ids, as the lines of an order. */
const isMap = (value: unknown): value is Json => isPlain(value) && Object.keys(value).every((key) => /^\d/.test(key));

function followField(shown: unknown, before: unknown, next: unknown): unknown {
  if (isSame(shown, before)) return next;
  if (Array.isArray(shown) && hasIds(before) && hasIds(next)) return followRows(shown, before, next);
  if (isMap(shown) && isMap(before) && isMap(next)) {
    return Object.fromEntries(Object.entries(follow(shown, before, next)).filter(([, record]) => record !== undefined));
  }
  return isPart(shown, before) && isPart(before, next) ? follow(shown as Json, before as Json, next as Json) : shown;
}

/**
 * What a form shows once its record has a newer version: a field that still holds what the record held `before` takes the `next` value,
 * one that the merchant changed stays. Rows of a list are told apart by their ids; without them it is one field. `together` names those that make sense only as they
 * stand beside each other, such as a country and its state: when one was changed, all stay.
 */
export const follow = <Values extends object>(shown: Values, before: Values, next: Values, together: readonly (readonly (keyof Values)[])[] = []): Values => {
  const [now, old, newer] = [shown, before, next] as Json[];
  const staying = new Set<PropertyKey>(together.filter((keys) => keys.some((key) => !isSame(shown[key], before[key]))).flat());
  return Object.fromEntries(keysOf(shown, next).map((key) => [key, staying.has(key) ? now![key] : followField(now![key], old![key], newer![key])])) as Values;
};

export type PartOf<Values> = {
  [Key in keyof Values]?: Values[Key] extends unknown[] | Date ? Values[Key] : Values[Key] extends object ? PartOf<Values[Key]> : Values[Key];
};

/**
 * What a form is compared with once `parts` were filled in for the merchant. What was typed is left out, so that it stays typed: later
 * parts don't take its place either.
 */
export const fillUntouched = <Values extends object>(before: Values, shown: Values, parts: PartOf<Values>): Values => {
  const [old, now] = [before, shown] as Json[];
  const filled = Object.entries(parts).map(([key, part]) => {
    if (isPlain(part) && isPlain(old![key]) && isPlain(now![key])) return [key, fillUntouched(old![key], now![key], part)];
    return [key, isSame(now![key], old![key]) ? part : old![key]];
  });
  return { ...before, ...(Object.fromEntries(filled) as Values) };
};
