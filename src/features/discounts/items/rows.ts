import { readProduct, type readVariation } from '@/features/products/public';
import type { Collection, ProductRecord } from '@/features/products/types';
import { pickedItem } from '../logic/items';

export type Variation = ReturnType<typeof readVariation>;

/** What a list of things to choose from shows as one row. */
export type ItemRow = { id: string } & (
  | { kind: 'product'; product: ProductRecord; isOpen: boolean }
  /** Ticks all variations of the product above it. */
  | { kind: 'variations'; product: ProductRecord }
  | { kind: 'variation'; variation: Variation }
  | { kind: 'collection'; collection: Collection }
);

export const collectionRow = (collection: Collection): ItemRow => ({ id: pickedItem('collection', collection.id).id, kind: 'collection', collection });

/** A product, and its variations below it while it is open. */
export function productRows(product: ProductRecord, isOpen: boolean, hasTickForAll: boolean): ItemRow[] {
  const { id, variations } = readProduct(product);
  const row: ItemRow = { id: pickedItem('product', id).id, kind: 'product', product, isOpen };
  if (!isOpen || variations.length === 0) return [row];
  const all: ItemRow[] = hasTickForAll ? [{ id: `variations ${id}`, kind: 'variations', product }] : [];
  return [row, ...all, ...variations.map((variation): ItemRow => ({ id: pickedItem('variation', variation.id).id, kind: 'variation', variation }))];
}
