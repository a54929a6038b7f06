export interface ProductsState {
  /** By id; null until the first were fetched. */
  products: Record<string, object> | null;
  product_pagination: object;
  /** The shop's collections by id. */
  tags: Record<string, object> | null;
  filters: object;
  temp_product: object;
  ui: string;
  /** By product id, then by what happened. */
  activityLog: Record<string, Record<string, object>>;
  history: object;
  showVariationWalkthrough: boolean;
}

declare module '@/state/rootState' {
  interface RootState { products: ProductsState }
}
