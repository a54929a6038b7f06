import { extremesOf } from '@/features/products/public';
import { isGiven } from '@/utils/answer';
import { amountOf, formatMoney, type Amount } from '@/utils/money';
import type { VariationDraft } from '../types';

export type PriceField = 'price' | 'cost' | 'sales';
interface Cell {
  text: string;
  /** What it was typed over. */ before: Amount;
}
/** What was typed for each variation, by its name. */
export type TypedPrices = Readonly<Record<string, Partial<Record<PriceField, Cell>> | undefined>>;

const asText = (price: Amount) => formatMoney(amountOf(price), '').trim();

/** "1,500.00 - 12,000.00", or the one price as it is where all are the same. */
export function priceRangeText(variations: readonly VariationDraft[]): string {
  const [lowest, highest] = extremesOf(variations.map(({ price }) => price));
  return lowest === highest ? String(lowest || 0) : `${asText(lowest)} - ${asText(highest)}`;
}

export const withTyped = (typed: TypedPrices, { variant = '', ...variation }: VariationDraft, field: PriceField, text: string): TypedPrices => ({
  ...typed,
  [variant]: { ...typed[variant], [field]: { text, before: variation[field] } },
});

/** The prices that a variation has now. What was typed no longer counts once the price has changed elsewhere. */
export function pricesOf(variation: VariationDraft, typed: TypedPrices): Record<PriceField, Amount> {
  const cells = typed[variation.variant ?? ''];
  const priceIn = (field: PriceField) => {
    const cell = cells?.[field];
    return cell && cell.before === variation[field] ? cell.text : (variation[field] ?? '');
  };
  return { price: priceIn('price'), cost: priceIn('cost'), sales: priceIn('sales') };
}

export const withTypedPrices = (variations: readonly VariationDraft[], typed: TypedPrices): VariationDraft[] =>
  variations.map((variation) => ({ ...variation, ...pricesOf(variation, typed) }));

export const isUnpriced = ({ price }: Pick<VariationDraft, 'price'>) => !isGiven(price);
