import { Hono } from 'hono';
import { perShop, type Env } from '../world';

interface MetaIntegration { id: number; store_id: number; page_id: string; page_access_token: string; igid: string; scopes: string[] }
const connectionsOf = perShop(() => ({ meta: null as MetaIntegration | null, payments: { paystack: true, bank_transfer: true } }));

export const routes = new Hono<Env>()
  .get('/integrations/fbe', (context) => context.json({ success: true, integration: connectionsOf(context.var.shop).meta }))
  .get('/integrations/settings/payments', (context) => context.json({ success: true, payment_methods: connectionsOf(context.var.shop).payments }));
