import { Hono } from 'hono';
import { digits, query, refuse } from '../strict';
import { matching, pageOf, paging, Table } from '../table';
import { perShop, type Env } from '../world';
import { sampleOrders, type Order } from './data';

export const ordersOf = perShop((shop) => new Table<Order>(sampleOrders(shop.size.orders)));

const listed = (orders: readonly Order[], { location_id, customer_id }: { location_id?: string; customer_id?: string }) =>
  orders.filter((order) => (!location_id || order.location_id === Number(location_id)) && (!customer_id || order.customer_id === Number(customer_id)));

export const routes = new Hono<Env>()
  .get('/orders', query({ ...paging, location_id: digits(), customer_id: digits() }), (context) => {
    const asked = context.req.valid('query');
    return context.json({ orders: pageOf(matching(listed(ordersOf(context.var.shop).list(), asked), asked.search, ['order_number', 'note']), asked) });
  })
  .get('/v1/orders', query(paging), (context) => {
    const asked = context.req.valid('query');
    return context.json({ orders: pageOf(matching(ordersOf(context.var.shop).list(), asked.search, ['order_number', 'note']), asked) });
  })
  .get('/orders/:id{[0-9]+}', (context) => context.json({ order: ordersOf(context.var.shop).get(context.req.param('id')) }))
  /** Sends the customer a text message, which costs three credits. */
  .post('/orders/:id{[0-9]+}/payment-request', (context) => {
    const { info } = context.var.shop;
    ordersOf(context.var.shop).get(context.req.param('id'));
    if ((info.message_credits ?? 0) < 3) refuse('You do not have enough messaging credits.');
    info.message_credits = (info.message_credits ?? 0) - 3;
    return context.json({ success: true });
  });
