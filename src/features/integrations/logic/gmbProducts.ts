import type { ProductRecord } from '@/features/products/types';

/** A profile shows no more. */
export const MOST_PRODUCTS = 10;

/** After a press on a product's box: it goes, or joins at the end while there is room. */
export function toggleProduct(selected: readonly ProductRecord[], product: ProductRecord): readonly ProductRecord[] {
  if (selected.some(({ id }) => id === product.id)) return selected.filter(({ id }) => id !== product.id);
  return selected.length < MOST_PRODUCTS ? [...selected, product] : selected;
}
