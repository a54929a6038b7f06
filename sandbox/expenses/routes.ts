import { Hono } from 'hono';
import { choices, daysAgo, madeOnce, money, stamp } from '../data/values';
import { query } from '../strict';
import { pageOf, paging, Table } from '../table';
import { perShop, type Env } from '../world';

const names = ['Fuel', 'Rent', 'Packaging', 'Salaries', 'Data and airtime'];
const categories = names.map((name, index) => ({ id: index + 1, name, description: '', created_at: `2024-03-0${index + 1} 09:00:00` }));

const sampleExpenses = madeOnce((index, count) => {
  const { between, pick } = choices(`expense ${index + 1}`);
  const time = daysAgo((count - 1 - index) * 4);
  const category = pick('category', categories);
  return {
    // The back end has written the date in three ways over the years.
    id: index + 1, expense_date: time.format(['YYYY-MM-DD', 'YYYY-MM-DD 00:00:00', 'DD/MM/YYYY'][index % 3]), amount: money(between('amount', 5, 400) * 500),
    expense_category_id: category.id, category: { id: category.id, name: category.name }, name: null, notes: index % 4 === 0 ? 'Paid in cash' : '',
    attachment_receipt: null, receipt_url: null, formattedCreatedAt: time.format('D MMM YYYY'), created_at: stamp(time),
  };
});

const categoriesOf = perShop((shop) => new Table(shop.size.orders === 0 ? [] : categories));
const expensesOf = perShop((shop) => new Table(sampleExpenses(shop.size.orders === 0 ? 0 : 45)));

export const routes = new Hono<Env>()
  .get('/categories', (context) => context.json({ categories: categoriesOf(context.var.shop).list() }))
  .get('/expenses', query(paging), (context) => context.json({ expenses: pageOf(expensesOf(context.var.shop).list(), context.req.valid('query')) }));
