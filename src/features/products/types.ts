/** A product as the back end sends it. */
export interface ProductRecord {
  id: number;
  title: string;
  /** Numbers may come as texts. */
  price: number | string | null;
  /** The price of a sale, which counts unless it is 0. */
  sales?: number | string | null;
  price_formatted?: string;
  sales_formatted?: string | null;
  variations?: { price?: number | string | null }[];
  /** The address of its public page. */
  url?: string;
  created_at?: string;
}

/** A named group of products, which the back end calls a tag. */
export interface Collection {
  id: number;
  tag: string;
}

export interface ProductsState {
  /** By id; null until the first were fetched. */
  products: Record<string, ProductRecord> | null;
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
