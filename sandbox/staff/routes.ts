import { Hono } from 'hono';
import { peopleIn } from '../shops';
import type { Env } from '../world';

export const routes = new Hono<Env>()
  .get('/settings/staff', (context) => {
    const staff = peopleIn(context.var.world).filter(({ shop, permissions }) => shop === context.var.shop && permissions);
    return context.json({ staff: staff.map(({ account: { id, name, email, phone, role }, invitation, locations, permissions }) =>
      ({ id, name, email, phone, role, status: invitation ? 'pending' : 'active', locations, permissions, order_count: id * 3 })) });
  });
