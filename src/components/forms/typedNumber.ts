import { readTypedAmount } from '@/utils/money';

export type NumberType = 'number' | 'numberDecimal' | 'percentage';
export interface TypedNumber {
  /** What the field shows: an amount stays as it was typed. */
  text: string;
  /** The plain number that it means, or nothing. */
  read: string;
}

/** Where the cursor stands after a change: what follows it is as it was. */
export function cursorIn(typed: string, before: string): number {
  let rest = 0;
  while (rest < Math.min(typed.length, before.length) && typed.at(-1 - rest) === before.at(-1 - rest)) rest += 1;
  return typed.length - rest;
}

const isCutFrom = (typed: string, before: string) => typed.length < before.length && before.startsWith(typed.slice(0, cursorIn(typed, before)));

/** "12.5" takes no further mark; "1.500" may become "1.500,50". */
const isSecondPoint = (typed: string, before: string, isPercentage: boolean) =>
  /[.,]$/.test(typed) && typed.slice(0, -1) === before && readTypedAmount(before, isPercentage).includes('.') && !/^\d{1,3}(\.\d{3})+,$/.test(typed);

const digitsOf = (text: string) => text.replaceAll(/\D/g, '');

function wholeNumber(typed: string, before: string): TypedNumber {
  const [start = '', end] = typed.split('.');
  // A point typed into the middle is refused: it would cut off what follows.
  const whole = digitsOf(end && digitsOf(typed) === digitsOf(before) ? before : start);
  return { text: whole && end !== undefined && whole === digitsOf(start) ? `${whole}.` : whole, read: whole };
}

/**
 * What becomes of a text that is typed or pasted into a field for numbers. It never holds anything but a number that is not negative: letters
 * and a minus are not taken, and what would make it no number, as a second point, leaves it as it was. Whole numbers end at their point:
 * "2.5" pieces are not 25.
 */
export function typedNumber(typed: string, before: string, type: NumberType): TypedNumber {
  if (type === 'number') return wholeNumber(typed, before);
  const isPercentage = type === 'percentage';
  const text = typed.replaceAll(/[^\d.,\s'’]/g, '').trimStart();
  if (!/\d/.test(text)) return { text: text.slice(0, 1), read: '' };
  const read = readTypedAmount(text, isPercentage);
  if (/^\d+(\.\d+)?$/.test(read) && !isSecondPoint(text, before, isPercentage)) return { text, read };
  // Of "1.500.000" a digit was deleted: the rest no longer stands in groups.
  const kept = isCutFrom(text, before) ? digitsOf(text) : before;
  return { text: kept, read: kept && readTypedAmount(kept, isPercentage) };
}
