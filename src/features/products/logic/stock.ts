import type { RouteParams } from '@/navigation/core/params';
import { idOf, listOf } from '@/utils/answer';
import { amountOf, type Amount } from '@/utils/money';
import type { InventorySettings, ProductRecord, ProductVariationRecord, StockChangeRequest, VariationStockChange } from '../types';
import { readVariation } from './readProduct';

export type StockAction = StockChangeRequest['action'];

/** What is typed into a stock sheet: one amount for all, or one for each variation by its id. */
export interface StockAmounts {
  quantity: string;
  variations: Record<number, string>;
}

/** Goods may be counted in parts, as by the yard: 0.1 and 0.2 make 0.3. */
export const sumOfStock = (items: readonly { quantity: number }[]) => Number(items.reduce((sum, { quantity }) => sum + quantity, 0).toPrecision(12));

/** What the answer to a save tells of an item without its stock: it doesn't say of which location that is. */
export const withoutStock = <Item extends { quantity?: Amount; reserved_quantity?: Amount }>({
  quantity: _quantity,
  reserved_quantity: _reserved,
  ...item
}: Item) => item;

/** The same of a product beside what is kept of it. Its variations keep their stock, too; all that a new one has was just put here. */
export function savedHere({ variations: kept }: ProductRecord, { variations, ...answered }: ProductRecord): Partial<ProductRecord> {
  // The rows of some lists have none.
  if (!Array.isArray(kept) || !Array.isArray(variations)) return withoutStock(answered);
  const before = new Map(listOf(kept).map(({ id, quantity, reserved_quantity }) => [idOf(id), { quantity, reserved_quantity }]));
  return { ...withoutStock(answered), variations: listOf(variations).map((variation) => ({ ...variation, ...before.get(idOf(variation.id)) })) };
}

const moved = ({ quantity }: { quantity?: Amount }, { action }: StockChangeRequest, count: Amount) => ({
  quantity: sumOfStock([{ quantity: amountOf(quantity) }, { quantity: action === 'add' ? amountOf(count) : -amountOf(count) }]),
});
/**
 * What a change of stock has left of a variation, and of its product. It is counted from the product as it was `before` the change: what is kept of
 * it may have been loaded since, and hold the change already.
 */
export function variationAfter(change: StockChangeRequest, variation: ProductVariationRecord, before?: ProductRecord) {
  const id = idOf(variation.id);
  const start = listOf(before?.variations).find((one) => idOf(one.id) === id) ?? variation;
  return moved(start, change, listOf(change.variations).find((one) => one.product_variation_id === id)?.quantity);
}
export const stockAfter = (change: StockChangeRequest, product: ProductRecord, before = product): Partial<ProductRecord> => ({
  ...moved(before, change, change.variations ? sumOfStock(change.variations) : change.quantity),
  ...(change.variations &&
    Array.isArray(product.variations) && {
      variations: listOf(product.variations).map((variation) => ({ ...variation, ...variationAfter(change, variation, before) })),
    }),
});

/** What was typed, each at its own variation. */
export const singleChanges = (variations: readonly ProductVariationRecord[], typed: StockAmounts['variations']): VariationStockChange[] =>
  variations
    .map(readVariation)
    .map(({ id, quantity, variant }) => ({ product_variation_id: id, quantity: amountOf(typed[id]), stock: quantity, variant }))
    .filter(({ quantity }) => quantity !== 0);

/** The same amount at every variation, but no more taken than it has. */
export const processVariations = (action: StockAction, quantity: number, variations: readonly ProductVariationRecord[]): VariationStockChange[] =>
  variations
    .map(readVariation)
    .map(({ id, quantity: stock }) => ({ product_variation_id: id, quantity: action === 'add' ? quantity : Math.min(quantity, Math.max(0, stock)) }));

/** What the screen that confirms a change is told of it. */
export function resultOf(change: StockChangeRequest, variations: readonly ProductVariationRecord[]): RouteParams['PRODUCT_STOCK_CHANGE_SUCCESS'] {
  const nameOf = (id: number) => variations.map(readVariation).find((variation) => variation.id === id)?.variant;
  return {
    ...change,
    isEditingProduct: false,
    new_quantity: change.quantity,
    variations: change.variations?.map(({ product_variation_id: id, quantity }) => ({ product_variation_id: id, variant: nameOf(id), new_quantity: quantity })),
  };
}

/** Whether the shop holds stock back for orders that are not paid yet. */
export const isStockReserved = (settings: Partial<InventorySettings> | undefined): boolean =>
  Boolean(listOf(settings?.inventory_settings?.['Stock Reduction Settings'])[0]?.value);
