import { DISCOUNT_TYPE_PERCENTAGE } from '@/features/orders/constants';
import { readOrder } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { amountOf } from '@/utils/money';
import { totalsOf, type Priced } from './totals';

/** The discount of a stored order, as it was entered. Of a fixed one the back end may keep the amount in either field. */
export function storedDiscount(order: OrderRecord): number {
  const { discount_type, discount, discount_val } = readOrder(order);
  if (discount_type === DISCOUNT_TYPE_PERCENTAGE) return discount;
  return discount && discount_val ? Math.min(discount, discount_val) : discount || discount_val;
}

/** A typed discount as far as the sale allows it, and why it was lowered. */
export function checkDiscount(typed: string, draft: Omit<Priced, 'discount'>): { discount: string; refusal?: string } {
  if (draft.discount_type === DISCOUNT_TYPE_PERCENTAGE) {
    return amountOf(typed) > 100 ? { discount: '100', refusal: 'Percent must be less than or equal to 100' } : { discount: typed };
  }
  const { subTotal, shippingFee } = totalsOf({ ...draft, discount: '' });
  const orderSubTotalPlusShippingFee = subTotal + shippingFee;
  return amountOf(typed) > orderSubTotalPlusShippingFee
    ? { discount: String(orderSubTotalPlusShippingFee), refusal: 'Discount value cannot be more than total order amount' }
    : { discount: typed };
}
