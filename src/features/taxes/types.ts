export interface TaxType {
  id: number;
  name: string;
  percent: number | string;
  description?: string;
  /** Counted on the subtotal with its simple taxes. */
  compound_tax?: number | boolean;
  created_at?: string;
}

export interface TaxState {
  /** By id; null until the first were fetched. */
  taxTypes: Record<string, TaxType> | null;
}

declare module '@/state/rootState' {
  interface RootState { tax: TaxState }
}
