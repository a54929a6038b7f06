/** A share of a sale that goes to the state. Orders keep whole records of them; any field but the id and the name may be missing. */
export interface TaxType {
  id: number;
  name: string;
  percent?: number | string | null;
  description?: string | null;
  /** Counted on the subtotal with its simple taxes. */
  compound_tax?: number | boolean;
  created_at?: string;
}

/** What the tax form saves. */
export interface TaxTypeRequest {
  name: string;
  /** Null where no number was typed. */
  percent: number | null;
  description: string;
  compound_tax: 0 | 1;
}

export interface TaxState {
  /** By id; null until the first were fetched. */
  taxTypes: Record<string, TaxType> | null;
}

declare module '@/state/rootState' {
  interface RootState {
    tax: TaxState;
  }
}
