export interface DiscountsState {
  discounts: object | null;
  coupons: object | null;
}

declare module '@/state/rootState' {
  interface RootState { discounts: DiscountsState }
}
