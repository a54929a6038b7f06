export interface ShippingState {
  shippingTypes: object | null;
  deliveryCompanies: object | null;
}

declare module '@/state/rootState' {
  interface RootState { shipping: ShippingState }
}
