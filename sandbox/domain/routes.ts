import { Hono } from 'hono';
import { digits, query } from '../strict';
import { Table } from '../table';
import { perShop, type Env } from '../world';
import { daysAgo, stamp } from '../data/values';

const domainsOf = perShop((shop) => new Table(shop.size.orders === 0 ? [] : [{
  id: 31, domain_name: 'adunnifabrics.ng', has_expired: false, is_live: true, should_renew: false, can_manage_dns: true,
  registration_date: stamp(daysAgo(200)), domain_expires_at: stamp(daysAgo(-165)), next_renewal_date: stamp(daysAgo(-158)),
}]));

export const routes = new Hono<Env>()
  .get('/domain-integration/:store{[0-9]+}/domains', query({ page: digits(), limit: digits() }), (context) => context.json({ data: domainsOf(context.var.shop).list() }));
