export interface ProductsState {
  products: object | null;
  product_pagination: object;
  tags: object | null;
  filters: object;
  temp_product: object;
  ui: string;
  activityLog: object;
  history: object;
  showVariationWalkthrough: boolean;
}

declare module '@/state/rootState' {
  interface RootState { products: ProductsState }
}
