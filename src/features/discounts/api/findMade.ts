import { listOf } from '@/utils/answer';
import { isOfferOf } from '../logic/offerForm';
import type { CouponRequest, DiscountRequest } from '../types';
import { fetchAllCoupons, fetchAllDiscounts } from './requests';

// What was made though its answer was lost is among the newest.

export async function findMadeDiscount(sent: DiscountRequest) {
  const discount = listOf((await fetchAllDiscounts()).data).find((made) => isOfferOf(made, sent));
  return discount && { success: true, discount };
}
export async function findMadeCoupon(sent: CouponRequest) {
  const discount = listOf((await fetchAllCoupons()).data).find((made) => isOfferOf(made, sent));
  return discount && { discount };
}
