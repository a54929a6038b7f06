import { idOf, listOf } from '@/utils/answer';
import { makeLowerCase } from '@/utils/text';
import type { ProductChanges, ProductOption, ProductRecord, ProductVariationRecord } from '../types';

/** "generate" makes every variation afresh, "update" takes over what is known of it. */
type Mode = 'generate' | 'update';
type Known = Partial<ProductVariationRecord>[] | null | undefined;

/** The variation of a name, from what is known under that name or else at that place. */
export function processVariationResult(name: string, known: Known, mode: Mode, position: number): Partial<ProductVariationRecord> {
  const variations = known ?? [];
  const found = variations.find(({ variant }) => makeLowerCase(variant) === makeLowerCase(name)) ?? variations[position];
  const start: Partial<ProductVariationRecord> = mode === 'update' ? { ...found, variant: name } : {};
  const quantity = start.quantity || '';
  return {
    ...start,
    variant: start.variant || name,
    price: start.price || 0,
    quantity,
    stock: quantity,
    sales: start.sales || '',
    has_discount: start.has_discount,
  };
}

/** One variation for each combination of the options' values, such as "S-Red". The first option varies slowest. */
export function generateVariationsArray(options: ProductOption[] | null | undefined, known: Known, mode: Mode) {
  if (!options) return [];
  const names = options.reduce<string[]>(
    (combinations, { values }) => combinations.flatMap((name) => values.map((value) => (name ? `${name.trim()}-${value}` : value))),
    [''],
  );
  return names.map((name, position) => processVariationResult(name, known, mode, position));
}

export const productOptionHasEmptyValues = (values: unknown[]) => values.some((value) => !value || (Array.isArray(value) && value.length === 0));

/**
 * A variation is deleted by saving its product without it. Nothing where the product has come without its variations: sent so, all would
 * be deleted.
 */
export function withoutVariation({ tags, variations, ...product }: ProductRecord, id: number): (ProductChanges & { id: number }) | undefined {
  if (!Array.isArray(variations)) return undefined;
  return {
    ...product,
    variations: listOf(variations).filter((variation) => idOf(variation.id) !== idOf(id)),
    ...(Array.isArray(tags) && { tags: listOf(tags).map(({ tag }) => tag) }),
  };
}
