export interface ExpenseCategory {
  id: number;
  name: string;
  description?: string;
  created_at?: string;
}

/** As the back end answers it. */
export interface Expense {
  id: number;
  expense_date?: string;
  amount?: number | string;
  expense_category_id?: number;
  category?: ExpenseCategory;
  name?: string;
  notes?: string;
  attachment_receipt?: unknown;
  receipt_url?: string;
  formattedCreatedAt?: string;
  created_at?: string;
}

/** Both maps are by id; null until the first were fetched. */
export interface ExpensesState {
  expenseCategories: Record<string, ExpenseCategory> | null;
  expenses: Record<string, Expense> | null;
  expensePagination: { current_page: number; last_page: number } | null;
}

declare module '@/state/rootState' {
  interface RootState { expenses: ExpensesState }
}
