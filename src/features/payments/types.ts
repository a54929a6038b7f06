export interface TransactionsState {
  uIrefreshing: boolean;
  settlements: { data: object[] };
  transactionSummary: object | null;
}

declare module '@/state/rootState' {
  interface RootState { transactions: TransactionsState }
}
