/*
 * Turns a product's price into text: without variations it picks one of two ready-made texts, and
 * with them it finds the lowest and highest price by number and formats those.
 */
import { formatPrice, type Amount } from '@/utils/money';
import type { ProductRecord } from '../types';

/**
 * An amount may be text, and '0.00' must count as no sale: parsed it is 0, which is falsy, while
 * the string itself is truthy.
 */
const valueOf = (price: Amount) => Number.parseFloat(String(price));

type Priced = Pick<ProductRecord, 'price' | 'sales' | 'price_formatted' | 'sales_formatted'> & { variations?: { price?: Amount }[] | null };

/** What a product costs, as a text for its buyers; a range where its variations differ. */
export function getItemPrice(item: Priced, currency = 'NGN'): string {
  const prices = (item.variations ?? []).map(({ price }) => price);
  if (prices.length === 0) return (valueOf(item.sales) ? item.sales_formatted : item.price_formatted) ?? '';
  const lowest = prices.reduce((low, next) => (valueOf(low) < valueOf(next) ? low : next));
  const highest = prices.reduce((high, next) => (valueOf(high) < valueOf(next) ? next : high));
  if (lowest === highest) return formatPrice(lowest || 0, currency);
  return `${formatPrice(lowest, currency, true)} - ${formatPrice(highest, currency, true)}`;
}
