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

function followField(shown: unknown, before: unknown, next: unknown): unknown {
  if (isSame(shown, before)) return next;
  return isPart(shown, before) && isPart(before, next) ? follow(shown as Json, before as Json, next as Json) : shown;
}

/**
 * What a form shows once its record has a newer version: a field that still holds what the record held `before` takes the `next` value,
 * one that the merchant changed stays. A list is one field: its rows may have moved. `together` names those that make sense only as they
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
