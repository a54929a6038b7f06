import { idOf, isRecord, textOf } from '@/utils/answer';
import { NAVIGATION_RETURN_ACTION_SELECT_DISCOUNT_ITEM } from '../constants';
import type { ChosenItems } from '../types';

/** A link can only write a list as a text with commas. */
export const idsOf = (value: unknown): number[] => (Array.isArray(value) ? value : textOf(value).split(',')).map(idOf).filter((id) => id !== undefined);

/** What the selection of items hands back to its form, if it is that. */
export function returnedItems({ type, data }: { type: string; data: unknown }): ChosenItems | undefined {
  if (type !== NAVIGATION_RETURN_ACTION_SELECT_DISCOUNT_ITEM || !isRecord(data)) return undefined;
  return {
    all: false,
    products: idsOf(data.selectedProducts),
    collections: idsOf(data.selectedCollections),
    product_variations: idsOf(data.selectedVariations),
  };
}
