import { mapOf } from '@/state/recordMap';
import type { CouponRecord, DiscountRecord } from '../types';

export const resolveCouponsFromApi = mapOf<CouponRecord>;
export const resolveDiscountsFromApi = mapOf<DiscountRecord>;
