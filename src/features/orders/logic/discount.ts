import { formatPrice } from '@/utils/money';
import { DISCOUNT_TYPE_FIXED, DISCOUNT_TYPE_PERCENTAGE } from '../constants';
import type { OrderRecord } from '../types';
import { readOrder } from './readOrder';

/** What was taken off: as money, or as it was agreed, which is a share where it was one. */
export function getDiscountAmount(order: OrderRecord, asAgreed = false): string {
  const { discount_type, discount, discount_val, currency_code } = readOrder(order);
  if (discount_type === DISCOUNT_TYPE_PERCENTAGE) return asAgreed ? `${discount}% off` : formatPrice(discount_val, currency_code);
  return discount_type === DISCOUNT_TYPE_FIXED ? formatPrice(Math.max(discount, discount_val), currency_code) : '';
}

/** Where the discount comes from; empty for an amount that was just taken off. */
export function aboutDiscount(order: OrderRecord): string {
  const { coupon_code, discount_type } = readOrder(order);
  if (coupon_code) return `Coupon used: ${coupon_code} (${getDiscountAmount(order, true)})`;
  return discount_type === DISCOUNT_TYPE_PERCENTAGE ? getDiscountAmount(order, true) : '';
}
