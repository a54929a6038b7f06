/*
 * Lists, adds, changes and removes the taxes of the asker's shop; the table itself answers an
 * unknown id with 404.
 */
import { Hono } from 'hono';
import { number } from 'yup';
import { body, text } from '../strict';
import type { Env } from '../world';
import { taxesOf } from './records';

/**
 * percent may be null but not missing. PUT takes the same full set, so a change overwrites all
 * four fields.
 */
const sentTax = body({ name: text(), percent: number().nullable().defined(), description: text(), compound_tax: number().oneOf([0, 1]).required() });

export const routes = new Hono<Env>()
  .get('/taxes', (context) => context.json({ taxTypes: taxesOf(context.var.shop).list() }))
  .post('/taxes', sentTax, (context) => {
    const { shop } = context.var;
    // The shop's info is added to the answer alone, not to the stored tax.
    return context.json({ taxType: { ...taxesOf(shop).add(context.req.valid('json')), store: shop.info } });
  })
  .put('/taxes/:id{[0-9]+}', sentTax, (context) =>
    context.json({ taxType: taxesOf(context.var.shop).change(context.req.param('id'), context.req.valid('json')) }),
  )
  .delete('/taxes/:id{[0-9]+}', (context) => {
    taxesOf(context.var.shop).remove(context.req.param('id'));
    return context.json({ success: true });
  });
