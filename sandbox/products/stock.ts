/*
 * Answers the requests that change stock and those that tell its history. A change is checked in
 * full and then passed to moveStock, which updates the product and records the move. The
 * histories, summaries and activities all read the movements through movementsAt, so they agree
 * with one another. Requests for a variation name just its id, so its product is looked up first.
 */
import { Hono } from 'hono';
import { ACTIVITY_WORDS } from '@/features/products/constants';
import type { ProductActivityEntry } from '@/features/products/types';
import { body, digits, query, refuse } from '../strict';
import { pageOf } from '../table';
import type { Env, Shop } from '../world';
import { entryOf, movementsAt, totalsOf } from './ledger';
import { moveStock, productsOf, quantityAt, type Movement } from './records';
import { ledgerQuery, stockChange } from './requests';
import { shownAt } from './shown';

/**
 * Searches every product of the shop, and answers 404 if none has the variation.
 */
const productWith = (shop: Shop, variation: number) =>
  productsOf(shop)
    .list()
    .find(({ variations }) => variations.some(({ id }) => id === variation)) ?? refuse('Not found.', 404);

interface Asked {
  location_id?: string;
  page?: string;
  limit?: string;
  from_date?: string;
  to_date?: string;
}

function ledger(shop: Shop, { location_id, from_date, to_date, ...paging }: Asked, product: number, variation?: number) {
  // Both days are included. The first ten characters of created_at are the day, and such days sort
  // correctly as text. Entries keep the before and after quantities that they have in the full
  // history.
  const movements = movementsAt(shop, Number(location_id), product, variation).filter(
    ({ created_at }) => (!from_date || created_at.slice(0, 10) >= from_date) && (!to_date || created_at.slice(0, 10) <= to_date),
  );
  // The totals cover everything between the dates, not just the page that is returned.
  return { ledger_history: { ...totalsOf(movements), history: pageOf(movements.map(entryOf), paging) } };
}

const inWords = { added: 'added to inventory', removed: 'removed from inventory', sold: 'sold', returned: 'returned to inventory' };

export const routes = new Hono<Env>()
  .patch('/products/:id{[0-9]+}/stock', query({ location_id: digits() }), body(stockChange), (context) => {
    const { shop, user } = context.var;
    const { action, id: product_id, location_id, quantity, variations } = context.req.valid('json');
    // The product and the location come twice, in the address and in the body, and have to agree.
    const isSame = product_id === Number(context.req.param('id')) && location_id === Number(context.req.valid('query').location_id);
    if (!isSame) throw new Error('the address names another product or location than the body');
    const hasVariations = productsOf(shop).get(product_id).variations.length > 0;
    // A product with variations has no count of its own to change, so it needs the list; one
    // without needs the quantity.
    if (hasVariations ? !variations : quantity === undefined) throw new Error('a product changes by its quantity, or by its variations if it has some');

    // Both forms become one list of places and counts, so the steps below treat them alike. A
    // plain quantity gives a single place without a variation.
    const places = variations?.map((change) => ({ variation_id: change.product_variation_id, count: change.quantity })) ?? [{ count: Number(quantity) }];
    const changes = places.map(({ count, ...place }) => ({ product_id, location_id, ...place, count }));
    // Every count is checked before the first move is made, so a refusal at the second variation
    // leaves the first unchanged.
    for (const { count, ...place } of changes) {
      // Stock below zero counts as none. Without the 0, a removal of 0 from a stock of -2 would be
      // refused, as 0 is more than -2.
      if (count < 0 || (action === 'remove' && count > Math.max(0, quantityAt(shop, place)))) refuse('There is not that much in stock.');
    }
    const by = { reason: action === 'add' ? ('added' as const) : ('removed' as const), user: { name: user.account.name ?? '' } };
    // Counts are positive in the request and get their sign here: removing 2 moves -2. A count of
    // 0 is skipped and leaves no entry.
    for (const { count, ...place } of changes) if (count > 0) moveStock(shop, { ...place, ...by, quantity: action === 'add' ? count : -count });
    return context.json({ success: true });
  })
  .get('/product_variations/:id{[0-9]+}', query({ location_id: digits() }), (context) => {
    const { shop } = context.var;
    const id = Number(context.req.param('id'));
    // The whole product is shown at the location asked for, and the variation is then picked from
    // it, so both carry the same quantities.
    const product = shownAt(shop, context.req.valid('query').location_id).whole(productWith(shop, id));
    return context.json({ product_variations: { ...product.variations?.find((variation) => variation.id === id), product } });
  })
  .get('/products/:id{[0-9]+}/histories', query(ledgerQuery), (context) =>
    context.json(ledger(context.var.shop, context.req.valid('query'), Number(context.req.param('id')))),
  )
  .get('/product_variations/:id{[0-9]+}/histories', query(ledgerQuery), (context) => {
    const id = Number(context.req.param('id'));
    // With the variation id passed on, the history covers that variation alone; the route for
    // products leaves it out and gets all of them.
    return context.json(ledger(context.var.shop, context.req.valid('query'), productWith(context.var.shop, id).id, id));
  })
  .get('/products/:id{[0-9]+}/histories/summary', query({ location_id: digits() }), (context) =>
    context.json({ product_history: totalsOf(movementsAt(context.var.shop, Number(context.req.valid('query').location_id), Number(context.req.param('id')))) }),
  )
  .get('/product_variations/:id{[0-9]+}/histories/summary', query({ location_id: digits() }), (context) => {
    const { shop } = context.var;
    const id = Number(context.req.param('id'));
    return context.json({ summary: totalsOf(movementsAt(shop, Number(context.req.valid('query').location_id), productWith(shop, id).id, id)) });
  })
  .get(`/products/:id{[0-9]+}/activities/:kind{${Object.values(ACTIVITY_WORDS).join('|')}}`, query({ location_id: digits() }), (context) => {
    const { shop } = context.var;
    const { location_id } = context.req.valid('query');
    // The path's pattern is made from ACTIVITY_WORDS, so a kind outside that list doesn't reach
    // this handler.
    const kind = context.req.param('kind') as keyof typeof inWords;
    const subject = shownAt(shop, location_id).row(productsOf(shop).get(context.req.param('id')));
    // The subject is the product even where a variation moved; the variation is told by its id, or
    // null if there was none. The sign is dropped, as the description already says which way the
    // goods went.
    const entryOfLog = ({ variation_id = null, quantity, created_at }: Movement): ProductActivityEntry => ({
      subject,
      properties: { product_variation_id: variation_id, quantity: Math.abs(quantity) },
      description: inWords[kind],
      created_at,
    });
    // No variation is named, so the moves of all the product's variations are included.
    const movements = movementsAt(shop, Number(location_id), subject.id).filter(({ reason }) => reason === kind);
    return context.json({ status: true, product_activities: pageOf(movements.map(entryOfLog), {}) });
  });
