import { amountOf, formatMoney, type Amount } from '@/utils/money';
import type { VariationDraft } from '../types';

export type PriceField = 'price' | 'cost' | 'sales';
type Prices = Partial<Record<PriceField, string>>;
/** What was typed for each variation, by its name. */
export type TypedPrices = Readonly<Record<string, Prices | undefined>>;

const asText = (price: Amount) => formatMoney(amountOf(price), '').trim();

/** "1,500.00 - 12,000.00", or the one price as it is where all are the same. */
export function priceRangeText(variations: readonly VariationDraft[]): string {
  const prices = variations.map(({ price }) => price);
  const lowest = prices.reduce((low, next) => (amountOf(low) < amountOf(next) ? low : next), prices[0]);
  const highest = prices.reduce((high, next) => (amountOf(high) < amountOf(next) ? next : high), prices[0]);
  return lowest === highest ? String(lowest || 0) : `${asText(lowest)} - ${asText(highest)}`;
}

/** The prices that a variation has now: what was typed, and for the rest what is stored. */
export const pricesOf = (variation: VariationDraft, typed: Prices | undefined): Record<PriceField, Amount> =>
  ({ price: variation.price ?? '', cost: variation.cost ?? '', sales: variation.sales ?? '', ...typed });

export const withTypedPrices = (variations: readonly VariationDraft[], typed: TypedPrices): VariationDraft[] =>
  variations.map((variation) => ({ ...variation, ...pricesOf(variation, typed[variation.variant ?? '']) }));

export const isUnpriced = ({ price }: Pick<VariationDraft, 'price'>) => price === '' || price === null || price === undefined;
