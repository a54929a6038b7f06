import { Hono } from 'hono';
import { Table } from '../table';
import { perShop, type Env } from '../world';

interface Terminal { id: number; bank_name: string; account_name: string; account_number: string; banner: string; whatsapp_phone_numbers: string[] }
const terminalsOf = perShop(() => new Table<Terminal>());

export const routes = new Hono<Env>()
  .get('/store/terminals', (context) => context.json({ data: terminalsOf(context.var.shop).list() }));
