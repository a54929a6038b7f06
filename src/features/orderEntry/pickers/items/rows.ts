import { readProduct } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';

/** A product, or one of its variations below it. */
export interface ItemRow { id: string; product: ProductRecord; variationId?: number; isOpen: boolean }

/** `open` holds the products whose variations are shown. */
export const rowsOf = (products: readonly ProductRecord[], open: ReadonlySet<number>): ItemRow[] => products.flatMap((product) => {
  const isOpen = open.has(product.id);
  const variations = isOpen ? readProduct(product).variations : [];
  return [{ id: `${product.id}`, product, isOpen }, ...variations.map(({ id }) => ({ id: `${product.id}/${id}`, product, variationId: id, isOpen }))];
});

/** Counted in stock, with nothing left. */
export const isSoldOut = (product: ProductRecord, { quantity }: { quantity: number }) => readProduct(product).manage_stock && quantity === 0;
