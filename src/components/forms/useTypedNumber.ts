import { useState, type RefObject } from 'react';
import { placeCursor } from '@/platform/focus';
import { amountOf, readTypedAmount } from '@/utils/money';
import type { InputType } from './inputTypes';
import type { FieldRef } from './OutlinedField';

type Value = string | number | null | undefined;
interface Typed {
  text: string;
  read: string;
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Where the cursor stands after a change: what follows it is as it was. */
function cursorIn(typed: string, before: string): number {
  let rest = 0;
  while (rest < Math.min(typed.length, before.length) && typed.at(-1 - rest) === before.at(-1 - rest)) rest += 1;
  return typed.length - rest;
}

const isStillTyped = ({ read }: Typed, value: Value) => read === String(value ?? '') || (typeof value === 'number' && amountOf(read) === value);

/**
 * What a field for numbers shows, and what it reports of a typed text. Nothing that was typed into an amount is taken away: "1,500" stays
 * as long as the value is the 1500 that it means. Other numbers refuse all but digits, and the cursor stays where it is.
 */
export function useTypedNumber(field: RefObject<FieldRef | null>, inputType: InputType | undefined, value: Value) {
  const [typed, setTyped] = useState<Typed>();
  const shown = typed && isStillTyped(typed, value) ? typed.text : String(value ?? '');
  const read = (text: string) => {
    if (inputType === 'numberDecimal' || inputType === 'percentage') {
      const amount = readTypedAmount(text, inputType === 'percentage');
      setTyped({ text, read: amount });
      return amount;
    }
    if (inputType !== 'number') return text;
    const digits = digitsOf(text);
    if (digits !== text) placeCursor(field.current, digitsOf(text.slice(0, cursorIn(text, shown))).length);
    return digits;
  };
  return { shown, read };
}
