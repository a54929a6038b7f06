export interface CustomersState {
  customers: object | null;
}

declare module '@/state/rootState' {
  interface RootState { customers: CustomersState }
}
