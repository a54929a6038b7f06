import { readProduct } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { isRecord } from '@/utils/answer';

/** A product, or one of its variations below it. */
export interface ItemRow {
  id: string;
  product: ProductRecord;
  variationId?: number;
  isOpen: boolean;
}

/** A list redraws a row that is another object: every page that loads would otherwise redraw all the rows before it. */
const closedRows = new WeakMap<ProductRecord, ItemRow[]>();

function rowsOfOne(product: ProductRecord, isOpen: boolean): ItemRow[] {
  const variations = isOpen ? readProduct(product).variations : [];
  return [{ id: `${product.id}`, product, isOpen }, ...variations.map(({ id }) => ({ id: `${product.id}/${id}`, product, variationId: id, isOpen }))];
}

function closedRow(product: ProductRecord): ItemRow[] {
  const row = closedRows.get(product) ?? rowsOfOne(product, false);
  // An odd answer may hold texts among its products: nothing can be kept for them.
  if (isRecord(product)) closedRows.set(product, row);
  return row;
}

/** `open` holds the products whose variations are shown. */
export const rowsOf = (products: readonly ProductRecord[], open: ReadonlySet<number>): ItemRow[] =>
  products.flatMap((product) => (open.has(product.id) ? rowsOfOne(product, true) : closedRow(product)));

/** Counted in stock, with nothing left. */
export const isSoldOut = (product: ProductRecord, { quantity }: { quantity: number }) => readProduct(product).manage_stock && quantity === 0;
