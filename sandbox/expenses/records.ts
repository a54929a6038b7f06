/*
 * Makes the expense categories and sample expenses of each shop, and checks and shapes what is
 * sent when an expense is saved. A shop without orders starts with neither categories nor
 * expenses, while others get the same five categories and 45 expenses. Saved amounts and
 * categories take the form that the samples have.
 */
import dayjs from 'dayjs';
import type { Expense, ExpenseCategory } from '@/features/expenses/types';
import { choices, daysAgo, madeOnce, money, stamp } from '../data/values';
import { refuseField } from '../strict';
import { Table } from '../table';
import { perShop, type Shop } from '../world';

const names = ['Fuel', 'Rent', 'Packaging', 'Salaries', 'Data and airtime'];
const categories = names.map((name, index): ExpenseCategory => ({
  id: index + 1,
  name,
  description: name === 'Fuel' ? 'Generator and deliveries' : '',
  created_at: `2024-03-0${index + 1} 09:00:00`,
}));

const sampleExpenses = madeOnce((index, count): Expense => {
  const id = index + 1;
  const { between, chance, pick } = choices(`expense ${id}`);
  // Four days lie between one expense and the next, and the last is from today: of 45, id 1 is 176
  // days old.
  const time = daysAgo((count - id) * 4);
  const { id: expense_category_id, name } = pick('category', categories);
  // Null stays null in receipt_url too, as the && below stops there.
  const receipt = chance('receipt', 0.2) ? `receipts/${id}.jpg` : null;
  return {
    // The back end has written the date in three ways over the years.
    id,
    expense_date: time.format(['YYYY-MM-DD', 'YYYY-MM-DD 00:00:00', 'DD/MM/YYYY'][index % 3]),
    amount: money(between('amount', 5, 400) * 500),
    expense_category_id,
    category: { id: expense_category_id, name },
    name: null,
    notes: chance('notes', 0.25) ? 'Paid in cash' : '',
    attachment_receipt: receipt,
    receipt_url: receipt && `{origin}/bucket/${receipt}`,
    formattedCreatedAt: time.format('D MMM YYYY'),
    created_at: stamp(time),
  };
});

export const categoriesOf = perShop((shop) => new Table(shop.size.orders === 0 ? [] : categories));
export const expensesOf = perShop((shop) => new Table(sampleExpenses(shop.size.orders === 0 ? 0 : 45)));

interface SentExpense {
  expense_date: string;
  amount: string | number;
  expense_category_id: number;
  notes: string;
}

/** What a save puts into the record. */
export function expenseFields(shop: Shop, { amount, expense_category_id, ...sent }: SentExpense) {
  // Written as "not greater than 0" so that text which isn't a number is refused as well; NaN
  // would slip through a test for <= 0.
  if (!(Number(amount) > 0)) refuseField('amount', 'The amount must be greater than 0.');
  // The id has to be in this shop's own table. The name is then copied into the expense beside it.
  const category =
    categoriesOf(shop)
      .list()
      .find(({ id }) => id === expense_category_id) ?? refuseField('expense_category_id', 'The selected category is invalid.');
  return { ...sent, amount: money(Number(amount)), expense_category_id, category: { id: category.id, name: category.name } };
}

/**
 * The fields of an expense that expenseFields doesn't supply, with no receipt attached.
 */
export const newExpense = { name: null, attachment_receipt: null, receipt_url: null, formattedCreatedAt: dayjs().format('D MMM YYYY') };
