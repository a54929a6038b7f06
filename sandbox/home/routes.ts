/*
 * Answers the home page's request for figures, signs the app's subscriptions to channels, and adds
 * sample products. Handlers in `routes` work on the shop in the context, whereas `outside` finds
 * its shop by the number in the path, among all people of the world.
 */
import dayjs from 'dayjs';
import { Hono } from 'hono';
import { string } from 'yup';
import { addSampleProducts } from '../products/records';
import { signatureFor } from '../realtime';
import { figures, ordersIn, salesIn, type Figure } from '../reports/figures';
import { peopleIn } from '../shops';
import { body, digits, query, refuse } from '../strict';
import type { Env } from '../world';
import { reportOf } from './records';

export const routes = new Hono<Env>()
  /** Lets the app listen to its own shop's private channel and to the one that everybody shares. */
  .post('/broadcasting/auth', body({ socket_id: string().required(), channel_name: string().required() }), (context) => {
    const { socket_id, channel_name } = context.req.valid('json');
    // The name has to match one of the two exactly: shop 7 gets `private-App.Store.7` but not
    // `private-App.Store.8`. The check stands before the signature is made.
    if (![`private-App.Store.${context.var.shop.info.id}`, 'private-App.Kyc.Uptime-Update'].includes(channel_name)) refuse('Forbidden.', 403);
    return context.json({ auth: signatureFor(socket_id, channel_name) });
  })
  .get('/stats/home', query({ location_id: digits() }), (context) => {
    const { shop } = context.var;
    const { location_id } = context.req.valid('query');
    // All three periods end today. With weeks that start on Sunday, Wednesday 15 May 2024 gives
    // 2024-05-15, 2024-05-12 and 2024-05-01 as first days.
    const starts = { today: dayjs(), week: dayjs().startOf('week'), month: dayjs().startOf('month') };
    // `among` chooses the records of a period, sales unless told otherwise, and `count` makes one
    // number of them. Orders need `ordersIn` and are simply counted.
    const counted = (count: Figure[2], among = salesIn) =>
      Object.fromEntries(
        Object.entries(starts).map(([name, start]) => {
          const period = { from: start.format('YYYY-MM-DD'), to: dayjs().format('YYYY-MM-DD') };
          return [name, count(among(shop, period, location_id), shop, period)];
        }),
      );
    return context.json({
      stats: {
        total_sales: counted(figures.sales.total_sales[2]),
        orders: counted((orders) => orders.length, ordersIn),
        product_sold: counted(figures.products.products_sold[2]),
        new_customers: counted(figures.customers.new_customers[2]),
        website_visit: counted(figures.sales.website_visits[2]),
      },
    });
  })
  /** Fills a new shop with a few sample records to look around with. */
  .get('/bootstrap/demo', (context) => {
    addSampleProducts(context.var.shop);
    return context.json({ message: 'Successfully added' });
  });

/** The page with the report on a shop's year. */
export const outside = new Hono<Env>().get('/wrapped/:store{[0-9]+}', async (context, next) => {
  // The path gives text and the shop's id is a number, hence the conversion. For an unknown shop
  // nothing is noted, and the request still goes on to the next handler.
  const owner = peopleIn(context.var.world).find(({ shop }) => shop.info.id === Number(context.req.param('store')));
  if (owner) reportOf(owner.shop).has_viewed = true;
  await next();
});
