import { formatPrice, type Amount } from '@/utils/money';

interface Priced {
  price?: Amount;
  sales?: number;
  selling_price: number;
  price_formatted: string;
  sales_formatted: string;
}

const formattedOf = ({ sales, sales_formatted, price_formatted }: Priced) => (sales ? sales_formatted : price_formatted);

/** The amount as the app writes it, under the sign that the back end has written. One that it has not written yet is in naira. */
export function productPrice(product: Priced): string {
  const text = formatPrice(product.selling_price);
  return (formattedOf(product)[0] ?? text[0]) + text.slice(1);
}

/** Whole amounts without their decimals: the rows of variations are narrow. */
export const variationPrice = (variation: Priced): string => formattedOf(variation).replace(/\.00$/, '');
