import { DISCOUNT_TYPE_PERCENTAGE } from '@/features/orders/constants';
import { readTaxType } from '@/features/taxes/public';
import { amountOf } from '@/utils/money';
import type { OrderDraft } from '../types';

export type Priced = Pick<OrderDraft, 'lines' | 'discount' | 'discount_type' | 'shipping_option' | 'taxes'>;

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/**
 * What a sale costs. Nothing here is rounded: only money texts are. Simple taxes count on what is left after the discount; compound ones on
 * the subtotal before it, with the simple taxes. A coupon may take off `mostDiscount` only.
 */
export function totalsOf({ lines, discount, discount_type, shipping_option, taxes }: Priced, mostDiscount = Infinity) {
  const subTotal = sum(Object.values(lines).map(({ total }) => amountOf(total)));
  const taken = Math.max(0, amountOf(discount));
  const totalDiscount = discount_type === DISCOUNT_TYPE_PERCENTAGE ? Math.min(mostDiscount, (taken / 100) * subTotal) : taken;
  // A fixed discount may use up the delivery too.
  const taxed = Math.max(0, subTotal - totalDiscount);
  const read = Object.values(taxes)
    .sort((one, other) => one.id - other.id)
    .map((tax) => ({ id: tax.id, ...readTaxType(tax) }));
  const getTaxValue = (percent: number) => (percent * taxed) / 100;
  const orderTax = sum(read.filter(({ isCompound }) => !isCompound).map(({ percent }) => getTaxValue(percent)));
  const totalAmount = subTotal + orderTax;
  const getCompoundTaxValue = (percent: number) => (percent * totalAmount) / 100;
  const orderCompoundTax = sum(read.filter(({ isCompound }) => isCompound).map(({ percent }) => getCompoundTaxValue(percent)));
  const shippingFee = amountOf(shipping_option?.price);
  return {
    subTotal,
    totalDiscount,
    shippingFee,
    /** All taxes together, and each with its own amount. */
    tax: orderTax + orderCompoundTax,
    taxes: read.map(({ id, name, percent, isCompound }) => ({ id, name, percent, amount: (isCompound ? getCompoundTaxValue : getTaxValue)(percent) })),
    finalAmount: subTotal + orderTax + orderCompoundTax + shippingFee - totalDiscount,
  };
}
