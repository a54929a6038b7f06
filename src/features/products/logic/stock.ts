import type { RouteParams } from '@/navigation/core/params';
import { listOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';
import type { InventorySettings, ProductVariationRecord, StockChangeRequest, VariationStockChange } from '../types';
import { readVariation } from './readProduct';

export type StockAction = StockChangeRequest['action'];

/** What is typed into a stock sheet: one amount for all, or one for each variation by its id. */
export interface StockAmounts {
  quantity: string;
  variations: Record<number, string>;
}

/** Goods may be counted in parts, as by the yard: 0.1 and 0.2 make 0.3. */
export const sumOfStock = (items: readonly { quantity: number }[]) => Number(items.reduce((sum, { quantity }) => sum + quantity, 0).toPrecision(12));

/** What was typed, each at its own variation. */
export const singleChanges = (variations: readonly ProductVariationRecord[], typed: StockAmounts['variations']): VariationStockChange[] =>
  variations
    .map(readVariation)
    .map(({ id, quantity, variant }) => ({ product_variation_id: id, quantity: amountOf(typed[id]), stock: quantity, variant }))
    .filter(({ quantity }) => quantity !== 0);

/** The same amount at every variation, but no more taken than it has. */
export const equalChanges = (action: StockAction, quantity: number, variations: readonly ProductVariationRecord[]): VariationStockChange[] =>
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
