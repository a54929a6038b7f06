import { follow } from '@/components/forms/newerVersion';
import type { ProductRecord } from '@/features/products/types';
import { listOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';
import { makeLowerCase } from '@/utils/text';
import type { VariationDraft } from '../types';

const prices = ['price', 'cost', 'sales'] as const;

/**
 * The variations to save: as they were `changed` here, laid over those that the product has by now. `before` are those that it had when the
 * change began. What others have added stays, and what they have deleted stays away. A new one that is there already, as after a save whose
 * answer was lost, is not made twice. Stock is never changed by this: it goes back as it is.
 */
export function onNewest(changed: readonly VariationDraft[], before: VariationDraft[] | null | undefined, { variations }: ProductRecord): VariationDraft[] {
  // Without them all would be deleted.
  if (!Array.isArray(variations)) throw new Error('The product has come without its variations');
  const newest = listOf(variations);
  const [old, now] = [listOf(before), newest].map((list) => new Map(list.map((variation) => [variation.id, variation])));
  const known = changed.map((variation) => {
    const made = variation.id === undefined && newest.find(({ variant }) => makeLowerCase(variant) === makeLowerCase(variation.variant));
    return made ? { ...made, ...Object.fromEntries(prices.filter((name) => amountOf(variation[name])).map((name) => [name, variation[name]])) } : variation;
  });
  const kept = known.flatMap((variation) => {
    if (variation.id === undefined) return [variation];
    const [was, is] = [old!.get(variation.id), now!.get(variation.id)];
    if (!is) return [];
    // The editor shows nothing where there is none.
    const quantity = 'stock' in variation && !amountOf(is.quantity) ? '' : is.quantity;
    return [{ ...(was ? follow(variation, was, is) : variation), quantity, ...('stock' in variation && { stock: quantity }) }];
  });
  const chosen = new Set(known.map(({ id }) => id));
  return [...kept, ...newest.filter(({ id }) => !old!.has(id) && !chosen.has(id))];
}
