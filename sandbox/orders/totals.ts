/*
 * Reckons what an order costs from its lines, discount, taxes and shipping. reckon works with
 * plain numbers, which termsOf compares with a request, and sumsOf passes its results through
 * money for the record.
 */
import { money } from '../data/values';

interface Tax {
  percent?: number | string | null;
  compound_tax?: number | boolean;
}
interface Sold {
  items: readonly { quantity: number | string; price: number | string }[];
  discount_type?: string | null;
  discount?: number | string | null;
  taxes?: readonly Tax[] | null;
  shipping_price?: number | string | null;
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** What an order costs. The app reckons it too, and a request with other sums is a fault. */
export function reckon({ items, discount_type, discount, taxes, shipping_price }: Sold) {
  const sub_total = sum(items.map(({ quantity, price }) => Number(quantity) * Number(price)));
  const discount_val = discount_type === 'percentage' ? (sub_total * Number(discount)) / 100 : Number(discount ?? 0);
  const share = (isCompound: boolean) =>
    sum((taxes ?? []).filter(({ compound_tax }) => Boolean(compound_tax) === isCompound).map(({ percent }) => Number(percent))) / 100;
  // Plain taxes come first because compound ones are charged on top of them: 1000 with 10 percent
  // plain and 5 percent compound gives 100, then 5 percent of 1100, so 155. A discount above the
  // sub_total leaves 0 to tax here, not a negative amount.
  const simple = Math.max(0, sub_total - discount_val) * share(false);
  const tax = simple + (sub_total + simple) * share(true);
  return { sub_total, discount_val, tax, total: sub_total - discount_val + tax + Number(shipping_price || 0) };
}

/** The sums as they stand in a record. */
export function sumsOf(sold: Sold) {
  const { sub_total, discount_val, tax, total } = reckon(sold);
  return { sub_total: money(sub_total), discount_val: money(discount_val), tax: Number(money(tax)), has_tax: tax > 0, total: money(total) };
}
