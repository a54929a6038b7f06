import type { Amount } from '@/utils/money';

export interface ExpenseCategory {
  id: number;
  name: string;
  description?: string | null;
  created_at?: string;
}

/** Any field but the id may be missing. */
export interface Expense {
  id: number;
  /** The back end has written the day in three ways over the years. */
  expense_date?: string | null;
  amount?: Amount;
  expense_category_id?: number | string | null;
  category?: ExpenseCategory | null;
  /** Most have none and are called by their category. */
  name?: string | null;
  notes?: string | null;
  /** Set if there is a receipt, which is at `receipt_url`. */
  attachment_receipt?: unknown;
  receipt_url?: string | null;
  /** When it was recorded, as text. */
  formattedCreatedAt?: string;
  created_at?: string;
}

/** What the expense form saves; the receipt is sent by itself. */
export interface ExpenseRequest {
  /** "DD/MM/YYYY". */
  expense_date: string;
  amount: Amount;
  expense_category_id: number;
  notes: string;
}
export type ExpenseCategoryRequest = Pick<ExpenseCategory, 'name'> & { description: string };

export interface ExpensesPage {
  data: Expense[];
  current_page: number;
  last_page: number;
}
export type ExpensePagination = Omit<ExpensesPage, 'data'>;

export interface ExpensesState {
  /** By id, as both are; null until the first were fetched. */
  expenseCategories: Record<string, ExpenseCategory> | null;
  expenses: Record<string, Expense> | null;
  /** What the back end says of the last page that came. */
  expensePagination: ExpensePagination | null;
}

declare module '@/state/rootState' {
  interface RootState {
    expenses: ExpensesState;
  }
}
