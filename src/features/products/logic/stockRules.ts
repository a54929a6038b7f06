import { lazy, number, object, type AnySchema } from 'yup';
import type { ProductVariationRecord } from '../types';
import { readVariation } from './readProduct';
import type { StockAction, StockAmounts } from './stock';

const amount = () => number().typeError('Quantity must be a number');

/** For one amount. Where nothing is left, the back end may know better: one may still be taken. */
export const quantityRule = (action: StockAction, stock: number, whichStock: 'current' | 'total'): AnySchema =>
  object({
    quantity: (action === 'add'
      ? amount().min(1, 'Quantity must be at least 1')
      : amount().max(stock || 1, `Quantity must be less than ${whichStock} stock quantity`)
    ).required('Quantity is required'),
  });

const atVariation = amount().min(1, 'quantity required');
/** For an amount at each variation, of which any may stay empty. */
export const variationsRule: AnySchema = object({
  variations: lazy((typed: object) => object(Object.fromEntries(Object.keys(typed).map((id) => [id, atVariation])))),
});
/** Where the first amount stands that is wrong. */
export const firstWrongRow = (variations: readonly ProductVariationRecord[], typed: StockAmounts['variations']): number =>
  variations.findIndex((variation) => !atVariation.isValidSync(typed[readVariation(variation).id] || undefined));
