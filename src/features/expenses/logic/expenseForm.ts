import { date, number, object } from 'yup';
import { idOf, textOf } from '@/utils/answer';
import { getApiDateFormat } from '@/utils/date';
import { amountOf, readTypedAmount } from '@/utils/money';
import { getExpenseCategoriesForSelect } from '../state/selectors';
import type { Expense, ExpenseCategory, ExpenseCategoryRequest, ExpenseRequest } from '../types';
import { readExpense, readExpenseCategory } from './readExpense';

/** A picture of the receipt: the address of the stored one, or one that was just picked. */
export type Receipt = string | { uri: string; base64: string } | null;

export interface ExpenseValues {
  expense_date: Date | null;
  /** Null in a record without one. */
  amount: string | null;
  expense_category_id: number | '';
  notes: string;
  receipt: Receipt;
}

const YEAR_FIRST = /^(\d{4})-(\d{2})-(\d{2})/;
const DAY_FIRST = /^(\d{2})\/(\d{2})\/(\d{4})/;
/** The day that a date of the back end names, wherever the phone is: a time after it means nothing. */
export function readDay(date: unknown): Date | null {
  const text = textOf(date);
  const [year, month, day] = (YEAR_FIRST.exec(text)?.slice(1) ?? DAY_FIRST.exec(text)?.slice(1).reverse() ?? []).map(Number);
  if (!year || !month || !day) return null;
  const read = new Date(year, month - 1, day);
  return read.getMonth() === month - 1 ? read : null;
}

/** How the form opens; a new expense has the present time and the newest category. */
export function expenseValues(record: Expense | undefined, categories: readonly ExpenseCategory[]): ExpenseValues {
  if (!record) return { expense_date: new Date(), amount: '0', expense_category_id: categories[0]?.id ?? '', notes: '', receipt: null };
  const { notes, receipt } = readExpense(record);
  return {
    expense_date: readDay(record.expense_date),
    amount: record.amount === null || record.amount === undefined ? null : textOf(record.amount),
    expense_category_id: idOf(record.expense_category_id) ?? '',
    notes,
    receipt: receipt || null,
  };
}

const amountTyped = (value: unknown, typed: unknown) => (typeof typed === 'string' && typed.trim() ? Number(readTypedAmount(typed)) : value) as number;
const NO_AMOUNT = 'Please enter a valid amount';
const NO_CATEGORY = 'Please select an expense category';

export const expenseSchema = object({
  // The form hands on an emptied field as undefined: that is not a number. Null is a record without an amount.
  amount: number()
    .transform(amountTyped)
    .typeError(NO_AMOUNT)
    .defined(NO_AMOUNT)
    .nonNullable('Please enter a price for the item')
    .moreThan(0, 'Price must be greater than 0'),
  expense_category_id: number().typeError(NO_CATEGORY).required(NO_CATEGORY),
  expense_date: date().typeError('Please enter a valid date').required('Please choose a date for the expense'),
});

/** What of the values counts as a change: of a date only its day. */
export const comparableExpense = ({ expense_date, ...values }: ExpenseValues) => ({ ...values, day: expense_date && getApiDateFormat(expense_date) });

/**
 * The categories to choose from. One that was deleted since stays with the expenses that are filed under it: without it here, the field could
 * not be changed any more.
 */
export function categoryOptions(categories: ExpenseCategory[], record?: Expense) {
  const options = getExpenseCategoriesForSelect(categories);
  const own = idOf(record?.expense_category_id);
  return own === undefined || options.some(({ value }) => value === own) ? options : [...options, { value: own, label: readExpense(record).category }];
}

/** What is sent of values that have passed the schema. */
export const expenseRequest = ({ expense_date, amount, expense_category_id, notes }: Omit<ExpenseValues, 'receipt'>): ExpenseRequest => ({
  expense_date: getApiDateFormat(expense_date),
  amount: readTypedAmount(amount ?? ''),
  expense_category_id: Number(expense_category_id),
  notes,
});

/** Whether an expense is what a save has made of its form. */
export const isExpenseOf = (expense: Expense, { expense_date, amount, expense_category_id, notes }: ExpenseRequest): boolean =>
  getApiDateFormat(readDay(expense.expense_date)) === expense_date &&
  amountOf(expense.amount) === amountOf(amount) &&
  idOf(expense.expense_category_id) === expense_category_id &&
  readExpense(expense).notes.trim() === notes.trim();

/** The form of a category sends what it holds. */
export function expenseCategoryValues(record?: ExpenseCategory): ExpenseCategoryRequest {
  const { name, description } = readExpenseCategory(record);
  return { name, description };
}
