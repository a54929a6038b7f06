import { useState, type RefObject } from 'react';
import { placeCursor } from '@/platform/focus';
import { amountOf } from '@/utils/money';
import type { InputType } from './inputTypes';
import type { FieldRef } from './OutlinedField';
import { cursorIn, typedNumber, type NumberType, type TypedNumber } from './typedNumber';

type Value = string | number | null | undefined;

const isNumber = (type: InputType | undefined): type is NumberType => type === 'number' || type === 'numberDecimal' || type === 'percentage';

const isStillTyped = ({ read }: TypedNumber, value: Value) => read === String(value ?? '') || (typeof value === 'number' && amountOf(read) === value);

/**
 * What a field for numbers shows, and what it reports of a typed text. An amount stays as it was typed: "1,500" is shown as long as the value
 * is the 1500 that it means. Where something was not taken, the cursor stays where it is.
 */
export function useTypedNumber(field: RefObject<FieldRef | null>, inputType: InputType | undefined, value: Value) {
  const [typed, setTyped] = useState<TypedNumber>();
  const shown = typed && isStillTyped(typed, value) ? typed.text : String(value ?? '');
  const read = (text: string) => {
    if (!isNumber(inputType)) return text;
    const next = typedNumber(text, shown, inputType);
    if (next.text !== text) placeCursor(field.current, Math.max(0, next.text.length - (text.length - cursorIn(text, shown))));
    setTyped(next);
    return next.read;
  };
  return { shown, read };
}
