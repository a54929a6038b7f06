/*
 * Serves a shop's expenses, their receipts and their categories. The handlers take the shop from
 * the request's context and work on the lists that `expensesOf` and `categoriesOf` give for it.
 * Bodies pass a schema first, and the handlers read them through `context.req.valid`. An id has to
 * consist of digits, or the route doesn't match at all.
 */
import { Hono } from 'hono';
import { mixed, number, string } from 'yup';
import type { Expense } from '@/features/expenses/types';
import { body, query, text } from '../strict';
import { pageOf, paging } from '../table';
import { keepUpload, upload } from '../upload';
import type { Env } from '../world';
import { categoriesOf, expenseFields, expensesOf, newExpense } from './records';

/**
 * The pattern fixes the form of the date: 05/11/2024 passes, 5/11/2024 and 2024-11-05 don't.
 * `amount` may come as text or as a number, but not as null.
 */
const sentExpense = body({
  expense_date: string()
    .matches(/^\d{2}\/\d{2}\/\d{4}$/)
    .required(),
  amount: mixed<string | number>().required(),
  expense_category_id: number().required(),
  notes: text(),
});
const sentCategory = body({ name: text(), description: text() });

/** The list names the category of an expense, the answer to a save doesn't. */
const saved = (expense: Expense): Expense => ({ ...expense, category: undefined });

export const routes = new Hono<Env>()
  .get('/expenses', query(paging), (context) => context.json({ expenses: pageOf(expensesOf(context.var.shop).list(), context.req.valid('query')) }))
  .post('/expenses', sentExpense, (context) => {
    const { shop } = context.var;
    // What was sent is spread last, so it wins over the defaults in `newExpense`.
    const expense = expensesOf(shop).add({ ...newExpense, ...expenseFields(shop, context.req.valid('json')) });
    // `category` is set to undefined, which JSON leaves out, so the key is missing from the
    // answer. `store` comes with a new expense, not with a changed one.
    return context.json({ success: true, expense: { ...saved(expense), store: shop.info } });
  })
  .put('/expenses/:id{[0-9]+}', sentExpense, (context) => {
    const { shop } = context.var;
    return context.json({ success: true, expense: saved(expensesOf(shop).change(context.req.param('id'), expenseFields(shop, context.req.valid('json')))) });
  })
  .delete('/expenses/:id{[0-9]+}', (context) => {
    expensesOf(context.var.shop).remove(context.req.param('id'));
    return context.json({ success: true });
  })
  .post('/expenses/:id{[0-9]+}/upload/receipts', upload('attachment_receipt'), (context) => {
    const receipt = keepUpload(context, 'attachment_receipt');
    // `{origin}` has no dollar sign and is stored as it stands; only `receipt` is filled in.
    expensesOf(context.var.shop).change(context.req.param('id'), { attachment_receipt: receipt, receipt_url: `{origin}/bucket${receipt}` });
    return context.json({ success: true });
  })
  .get('/categories', (context) => context.json({ categories: categoriesOf(context.var.shop).list() }))
  .post('/categories', sentCategory, (context) => {
    const { shop } = context.var;
    return context.json({ success: true, category: { ...categoriesOf(shop).add(context.req.valid('json')), store: shop.info } });
  })
  .put('/categories/:id{[0-9]+}', sentCategory, (context) =>
    context.json({ success: true, category: categoriesOf(context.var.shop).change(context.req.param('id'), context.req.valid('json')) }),
  )
  .delete('/categories/:id{[0-9]+}', (context) => {
    categoriesOf(context.var.shop).remove(context.req.param('id'));
    return context.json({ success: true });
  });
