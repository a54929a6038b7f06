/*
 * Lists the signed-in shop's notifications and marks one or all of them as read, by changing the
 * rows of the table that notificationsOf keeps for that shop.
 */
import { Hono } from 'hono';
import { now } from '../data/values';
import { digits, query } from '../strict';
import type { Env } from '../world';
import { notificationsOf } from './records';

export const routes = new Hono<Env>()
  .get('/notifications', query({ limit: digits() }), (context) => context.json({ notifications: notificationsOf(context.var.shop).list() }))
  .patch('/notifications/:id{[0-9]+}/read', (context) => {
    notificationsOf(context.var.shop).change(context.req.param('id'), { read_at: now() });
    return context.json({ success: true });
  })
  .post('/notifications/mark-all-read', (context) => {
    const notifications = notificationsOf(context.var.shop);
    // Those already read are passed over, so they keep the time at which they were first read.
    for (const { id, read_at } of notifications.list()) if (!read_at) notifications.change(id, { read_at: now() });
    return context.json({ success: true });
  });
