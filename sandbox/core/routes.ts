/*
 * Answers the list of countries with two fixed names, the same for every shop.
 */
import { Hono } from 'hono';
import type { Env } from '../world';

export const routes = new Hono<Env>()
  .get('/country/all', (context) => context.json([{ name: 'Nigeria' }, { name: 'Ghana' }]));
