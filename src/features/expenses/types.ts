export interface ExpensesState {
  expenseCategories: object | null;
  expenses: object | null;
  expensePagination: object | null;
}

declare module '@/state/rootState' {
  interface RootState { expenses: ExpensesState }
}
