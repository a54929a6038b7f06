export interface CustomersState {
  /** By id; null until the first were fetched. */
  customers: Record<string, object> | null;
}

declare module '@/state/rootState' {
  interface RootState { customers: CustomersState }
}
