import dayjs, { type Dayjs } from 'dayjs';
import { Hono } from 'hono';
import { string } from 'yup';
import { customersOf } from '../customers/routes';
import { stamp } from '../data/values';
import type { Order } from '../orders/data';
import { ordersOf } from '../orders/records';
import { addSampleProducts } from '../products/records';
import { signatureFor } from '../realtime';
import { peopleIn } from '../shops';
import { body, digits, query, refuse } from '../strict';
import type { Env } from '../world';
import { reportOf } from './records';

const since = (start: Dayjs) => ({ created_at }: { created_at: string }) => created_at >= stamp(start);
const sum = (orders: Order[], value: (order: Order) => number) => Math.round(orders.reduce((total, order) => total + value(order), 0));

export const routes = new Hono<Env>()
  /** Lets the app listen to its own shop's private channel and to the one that everybody shares. */
  .post('/broadcasting/auth', body({ socket_id: string().required(), channel_name: string().required() }), (context) => {
    const { socket_id, channel_name } = context.req.valid('json');
    if (![`private-App.Store.${context.var.shop.info.id}`, 'private-App.Kyc.Uptime-Update'].includes(channel_name)) refuse('Forbidden.', 403);
    return context.json({ auth: signatureFor(socket_id, channel_name) });
  })
  .get('/stats/home', query({ location_id: digits() }), (context) => {
    const { shop } = context.var;
    const location = Number(context.req.valid('query').location_id);
    const orders = ordersOf(shop).list().filter((order) => order.location_id === location);
    const customers = customersOf(shop).list();
    const starts = { today: dayjs().startOf('day'), week: dayjs().startOf('week'), month: dayjs().startOf('month') };
    const figure = (of: (made: Order[], start: Dayjs) => number) =>
      Object.fromEntries(Object.entries(starts).map(([period, start]) => [period, of(orders.filter(since(start)), start)]));
    return context.json({ stats: {
      total_sales: figure((made) => sum(made, ({ total }) => Number(total))),
      orders: figure((made) => made.length),
      product_sold: figure((made) => sum(made, ({ items }) => items.reduce((units, { quantity }) => units + quantity, 0))),
      new_customers: figure((_, start) => customers.filter(since(start)).length),
      website_visit: figure((made) => made.length * 23),
    } });
  })
  /** Fills a new shop with a few sample records to look around with. */
  .get('/bootstrap/demo', (context) => {
    addSampleProducts(context.var.shop);
    return context.json({ message: 'Successfully added' });
  });

/** The page with the report on a shop's year. */
export const outside = new Hono<Env>().get('/wrapped/:store{[0-9]+}', async (context, next) => {
  const owner = peopleIn(context.var.world).find(({ shop }) => shop.info.id === Number(context.req.param('store')));
  if (owner) reportOf(owner.shop).has_viewed = true;
  await next();
});
