import { listOf } from '@/utils/answer';
import { currencySymbol } from '@/utils/lookups';
import { amountOf, formatPrice, type Amount } from '@/utils/money';
import type { ProductRecord } from '../types';
import { readProduct, type ReadProduct } from './readProduct';

type Priced = Pick<ProductRecord, 'price' | 'sales' | 'price_formatted' | 'sales_formatted'> & { variations?: { price?: Amount }[] | null };

/** The lowest and the highest of some prices, each as it came. */
export const extremesOf = (prices: readonly Amount[]): readonly [lowest: Amount, highest: Amount] => [
  prices.reduce((low, next) => (amountOf(low) < amountOf(next) ? low : next), prices[0]),
  prices.reduce((high, next) => (amountOf(high) < amountOf(next) ? next : high), prices[0]),
];

/** What a product or a variation costs, as a text for its buyers; a range where a product's variations differ. */
export function getItemPrice(item: Priced, currency = 'NGN'): string {
  const prices = listOf(item.variations).map(({ price }) => price);
  if (prices.length === 0) return (amountOf(item.sales) ? item.sales_formatted : item.price_formatted) ?? '';
  const [lowest, highest] = extremesOf(prices);
  if (lowest === highest) return formatPrice(lowest || 0, currency);
  return `${formatPrice(lowest, currency, true)} - ${formatPrice(highest, currency, true)}`;
}

/** "₦1,000.00 - ₦2,500.00", or one amount where all are equal. */
function priceRange(amounts: number[], currency: string | undefined, compact = false): string {
  const [lowest, highest] = [Math.min(...amounts), Math.max(...amounts)].map((amount) => formatPrice(amount, currency, compact));
  return lowest === highest ? lowest! : `${lowest} - ${highest}`;
}

/** The price in a row of a list, whose products come without their variations. */
export function rowPrice(product: ProductRecord, currency?: string): string {
  const { variationCount, min_selling_price, max_selling_price, selling_price } = readProduct(product);
  return variationCount > 0 ? priceRange([min_selling_price, max_selling_price], currency, true) : formatPrice(selling_price, currency);
}

/** The regular price or the cost, each over all variations where there are any. */
export const fullPrice = (field: 'price' | 'cost', { variations, ...product }: ReadProduct, currency?: string) =>
  priceRange(variations.length > 0 ? variations.map((variation) => variation[field]) : [product[field]], currency);

/** What is paid in a sale. Where a discount makes the price, that is told instead. */
export function discountedPrice({ discount, sales, sales_formatted, variations }: ReadProduct, currency?: string): string {
  const onSale = variations.filter((variation) => variation.sales);
  if (discount || variations.some((variation) => variation.discount)) return '';
  if (variations.length === 0) return sales ? sales_formatted : '';
  return onSale.length > 0
    ? priceRange(
        onSale.map((variation) => variation.sales),
        currency,
      )
    : '';
}

/** "10% off", "₦500". */
export function discountLabel({ type, value }: Omit<NonNullable<ReadProduct['discount']>, 'is_active'>, currency?: string): string {
  if (type === 'percentage') return `${value}% off`;
  return type === 'fixed' ? `${currencySymbol(currency)}${value}` : String(value);
}
