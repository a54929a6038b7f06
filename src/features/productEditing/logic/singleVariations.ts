import type { ProductOption } from '@/features/products/types';
import { listOf } from '@/utils/answer';
import { makeLowerCase } from '@/utils/text';
import type { VariationDraft } from '../types';
import type { Warning } from './warning';

/** One value for each option, in their order; empty where none is chosen yet. */
export type ChosenValues = readonly string[];
type Known = readonly VariationDraft[] | null | undefined;

export const emptyRow = (options: readonly ProductOption[]): ChosenValues => options.map(() => '');
const isFilled = (row: ChosenValues) => row.length > 0 && row.every(Boolean);

/** As the names of all variations are made. */
const nameOf = (row: ChosenValues) => row.reduce((name, value) => `${name.trim()}-${value}`);
const isKnown = (row: ChosenValues, variations: Known) =>
  listOf(variations as VariationDraft[]).some(({ variant }) => makeLowerCase(variant) === makeLowerCase(nameOf(row)));

const invalid = (desc: string): Warning => ({ title: 'Invalid action', desc });
const exists = invalid('The variation exists in the saved variations.');

/** The rows once a value was chosen, or why it can't be. Only the last option's values are checked: with them a row is complete. */
export function chooseValue(
  rows: readonly ChosenValues[],
  [place, option]: readonly [row: number, option: number],
  value: string,
  variations: Known,
): { rows: readonly ChosenValues[] } | { warning: Warning } {
  const chosen = rows.map((row, other) => (other === place ? row.map((known, index) => (index === option ? value : known)) : row));
  const row = chosen[place];
  if (!row || value === '' || option < row.length - 1 || rows[place]![option] === value) return { rows: chosen };
  if (rows.some((other) => other.includes(value))) return { warning: invalid('The selected option value is already taken.') };
  return isKnown(row, variations) ? { warning: exists } : { rows: chosen };
}

export const addRow = (rows: readonly ChosenValues[], options: readonly ProductOption[]): { rows: readonly ChosenValues[] } | { warning: Warning } =>
  isFilled(rows.at(-1) ?? []) ? { rows: [...rows, emptyRow(options)] } : { warning: invalid('Please fill all fields before adding more fields.') };

/** The new variations that the rows stand for, or why they can't be saved. A last row without any value doesn't count. */
export function variationsFrom(rows: readonly ChosenValues[], variations: Known): { added: VariationDraft[] } | { warning: Warning } {
  const last = rows.at(-1);
  const filled = rows.length > 1 && last && !last.some(Boolean) ? rows.slice(0, -1) : rows;
  if (!filled.every(isFilled)) return { warning: { title: 'Validation Error', desc: 'Please fill all fields before submitting.' } };
  // The first option may have been changed after the last was checked.
  if (filled.some((row) => isKnown(row, variations))) return { warning: exists };
  return { added: filled.map((row) => ({ variant: nameOf(row), quantity: 0, price: 0, cost: 0 })) };
}
