import { productOptionHasEmptyValues } from '@/features/products/public';
import type { ProductOption } from '@/features/products/types';
import { listOf, recordsOf, textOf } from '@/utils/answer';
import type { Warning } from './warning';

/** At most this many can be made here; a product that has more keeps them. */
const MOST_OPTIONS = 2;

type Options = readonly ProductOption[];
const blank: ProductOption = { name: '', values: [] };

export const addOption = (options: Options): ProductOption[] => [...options, blank];
export const removeOption = (options: Options, place: number) => options.filter((_, other) => other !== place);
const change = (options: Options, place: number, changes: (option: ProductOption) => Partial<ProductOption>) =>
  options.map((option, other) => (other === place ? { ...option, ...changes(option) } : option));
export const updateOptionTitle = (options: Options, place: number, name: string) => change(options, place, () => ({ name }));
export const addOptionValue = (options: Options, place: number) => change(options, place, ({ values }) => ({ values: [...values, ''] }));
export const removeOptionValue = (options: Options, place: number, valuePlace: number) =>
  change(options, place, ({ values }) => ({ values: values.filter((_, other) => other !== valuePlace) }));
/** Variations are named by their values with "-" between them: a value can't hold one. */
export const updateOptionValue = (options: Options, place: number, valuePlace: number, text: string) =>
  text.includes('-') ? [...options] : change(options, place, ({ values }) => ({ values: values.map((value, other) => (other === valuePlace ? text : value)) }));

/** What the editor begins with. The records that it was given stay as they are: later they tell what has changed. */
export function startOptions(received: unknown): ProductOption[] {
  const options = recordsOf(received).map((option) => ({ ...option, values: listOf(option.values as unknown[]).map(textOf) }));
  return options.length > 0 ? options : [blank];
}

/** What the product had when the editor opened can't be changed: its variations are named by it. */
const isLocked = (received: unknown, present: string) => textOf(received) !== '' && textOf(received).includes(present);
export const isOptionLocked = (received: Options | null | undefined, place: number, { name }: ProductOption) => isLocked(received?.[place]?.name, name ?? '');
export const isValueLocked = (received: Options | null | undefined, place: number, valuePlace: number, value: string) =>
  isLocked(received?.[place]?.values?.[valuePlace], value);

export const mayAddOption = (options: Options, variationCount: number) => options.length < MOST_OPTIONS && variationCount === 0;

const isBlank = (text: string | undefined) => !text?.trim();
export const shouldDisableAddOptionValueButton = ({ name, values }: ProductOption) => isBlank(name) || (values.length > 0 && isBlank(values.at(-1)));
/** While something is still to be filled in. */
export const shouldDisableAddOption = (options: Options) =>
  options.length === 0 ||
  options.some(({ name, values }) => isBlank(name) || values.length === 0 || productOptionHasEmptyValues(values.map((value) => value.trim())));

/** Values that are there already, in any letter case: they would make two variations of one name. */
const duplicatesIn = ({ values }: ProductOption) => {
  const names = values.map((value) => value.trim().toLowerCase());
  return values.filter((_, place) => names.indexOf(names[place]!) < place);
};

/** Why the options can't be used yet. */
export function optionsProblem(options: Options): Warning | undefined {
  if (isBlank(options[0]?.name)) return { title: 'Invalid Entry', desc: 'Kindly enter product option and option values to continue.' };
  const duplicated = options.map((option) => ({ name: option.name, duplicates: duplicatesIn(option) })).filter(({ duplicates }) => duplicates.length > 0);
  if (duplicated.length > 0) {
    const lines = duplicated.map(({ name, duplicates }) => `The values: ${duplicates.join(', ')}, are duplicated in the option: ${name}`);
    return { title: 'Duplicate Values', desc: lines.join('\n') };
  }
  if (!shouldDisableAddOption(options)) return undefined;
  return { title: 'Invalid Entry', desc: 'One of the options or option values are empty, kindly fill or remove it.' };
}
