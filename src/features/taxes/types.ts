export interface TaxState {
  taxTypes: object | null;
}

declare module '@/state/rootState' {
  interface RootState { tax: TaxState }
}
