/** Both by id; null until the first were fetched. */
export interface DiscountsState {
  discounts: Record<string, object> | null;
  coupons: Record<string, object> | null;
}

declare module '@/state/rootState' {
  interface RootState { discounts: DiscountsState }
}
