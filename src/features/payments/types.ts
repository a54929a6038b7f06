export interface TransactionsState {
  uIrefreshing: boolean;
  settlements: { data: object[]; current_page?: number; last_page?: number };
  transactionSummary: object | null;
}

declare module '@/state/rootState' {
  interface RootState { transactions: TransactionsState }
}
