/** A discount as the back end sends it. */
export interface DiscountRecord {
  /** The address to share. */
  url?: string;
}

/** A coupon as the back end sends it. */
export interface CouponRecord { code?: string }

/** Both by id; null until the first were fetched. */
export interface DiscountsState {
  discounts: Record<string, object> | null;
  coupons: Record<string, object> | null;
}

declare module '@/state/rootState' {
  interface RootState { discounts: DiscountsState }
}
