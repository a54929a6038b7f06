import { Hono } from 'hono';
import { string } from 'yup';
import { daysAgo, stamp } from '../data/values';
import { query } from '../strict';
import { matching, pageOf, paging, Table } from '../table';
import { perShop, type Env } from '../world';

const offer = (id: number, value: string, isActive: boolean) => ({
  id, type: 'percentage', value, max_discount: '0.00', valid_from: stamp(daysAgo(30)), valid_till: stamp(daysAgo(isActive ? -30 : 2)), is_active: isActive, is_valid: isActive, created_at: stamp(daysAgo(31 - id)),
});
const discountsOf = perShop((shop) => new Table(shop.size.orders === 0 ? [] : [
  { ...offer(1, '5.00', false), url: '{origin}/outside/discounts/1', products_count: 4, collections_count: 0, product_variations_count: 0 },
  { ...offer(2, '10.00', true), url: '{origin}/outside/discounts/2', products_count: 12, collections_count: 1, product_variations_count: 0 },
]));
const couponsOf = perShop((shop) => new Table(shop.size.orders === 0 ? [] : [
  { ...offer(1, '15.00', true), code: 'OWAMBE15', description: 'For the party season', minimum_value: '20000.00', class: 'cart', all: false, total_usage: 7 },
]));

const asked = query({ ...paging, status: string().oneOf(['active', 'inactive']), expired: string().oneOf(['', '1']) });
const fits = ({ status, expired }: { status?: string; expired?: string }) => ({ is_active, is_valid }: { is_active: boolean; is_valid: boolean }) =>
  (expired ? !is_valid : !status || is_active === (status === 'active'));

export const routes = new Hono<Env>()
  .get('/v2/1/discounts', asked, (context) => {
    const sent = context.req.valid('query');
    return context.json(pageOf(discountsOf(context.var.shop).list().filter(fits(sent)), sent));
  })
  .get('/v2/1/coupons', asked, (context) => {
    const sent = context.req.valid('query');
    return context.json(pageOf(matching(couponsOf(context.var.shop).list(), sent.search, ['code', 'description']).filter(fits(sent)), sent));
  });
