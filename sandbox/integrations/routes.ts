import { Hono } from 'hono';
import { number, string } from 'yup';
import { body, refuse } from '../strict';
import type { Env } from '../world';
import { connectionsOf } from './records';

export const routes = new Hono<Env>()
  .get('/integrations/fbe', (context) => context.json({ success: true, integration: connectionsOf(context.var.shop).meta }))
  .get('/integrations/settings/payments', (context) => context.json({ success: true, payment_methods: connectionsOf(context.var.shop).payments }))
  .post('/integration/instagram/igid', body({ integration_id: number().required(), igid: string().required() }), (context) => {
    const connections = connectionsOf(context.var.shop);
    if (context.req.valid('json').igid !== connections.igid) throw new Error('this is not the shop on Instagram');
    if (!connections.meta) refuse('Not found.', 404);
    connections.meta = { ...connections.meta, igid: connections.igid };
    return context.json({ integration: connections.meta });
  });
