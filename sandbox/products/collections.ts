/*
 * Lists, makes, renames, fills and deletes the collections of a shop, which the app calls tags.
 * Membership is kept on the products, each with a list of collection ids, so counts and contents
 * are worked out on request. Changes to membership go through `fill`, and names are checked before
 * they are stored.
 */
import { Hono } from 'hono';
import { array, number, string } from 'yup';
import { amount, body, query, refuse } from '../strict';
import { matching, paging } from '../table';
import type { Env, Shop } from '../world';
import { collectionsOf, productsOf } from './records';
import { shownAt } from './shown';

const holding = (shop: Shop, id: number) =>
  productsOf(shop)
    .list()
    .filter(({ collections }) => collections.includes(id));

/**
 * Counts over all products in one pass: products with [1, 3] and [1] give two for collection 1 and
 * one for 3. A collection that no product names gets 0. `search` narrows the collections, not the
 * counts.
 */
function shown(shop: Shop, search?: string) {
  const counts = new Map<number, number>();
  for (const id of productsOf(shop)
    .list()
    .flatMap(({ collections }) => collections))
    counts.set(id, (counts.get(id) ?? 0) + 1);
  return matching(collectionsOf(shop).list(), search, ['tag']).map((collection) => ({ ...collection, products_count: counts.get(collection.id) ?? 0 }));
}

/**
 * `id` is the collection being changed, which may keep its own name. Names are compared exactly,
 * capitals included.
 */
function checkName(shop: Shop, tag: string, id?: number) {
  if (
    collectionsOf(shop)
      .list()
      .some((collection) => collection.tag === tag && collection.id !== id)
  )
    refuse('The tag has already been taken.');
}

/** The products that a collection holds from now on. */
function fill(shop: Shop, id: number, wanted: Set<number>) {
  // Writes only products whose membership changes. For id 2 and wanted {7}, product 7 goes from
  // [1] to [1, 2], product 8 from [2, 3] to [3], and the others stay as they are.
  for (const product of productsOf(shop).list()) {
    const others = product.collections.filter((other) => other !== id);
    const isWanted = wanted.has(product.id);
    if (isWanted !== product.collections.includes(id)) productsOf(shop).change(product.id, { collections: isWanted ? [...others, id] : others });
  }
}

export const routes = new Hono<Env>()
  .get('/v2/tags', query(paging), (context) => context.json({ tags: shown(context.var.shop, context.req.valid('query').search) }))
  .post('/tags', body({ tag: string().required() }), (context) => {
    const { shop } = context.var;
    const { tag } = context.req.valid('json');
    checkName(shop, tag);
    collectionsOf(shop).add({ tag, url: `{origin}/outside/collections/${encodeURIComponent(tag)}` });
    return context.json({ status: 'success', tags: shown(shop) });
  })
  .get('/tags/:id{[0-9]+}', (context) => {
    const { shop } = context.var;
    const collection = collectionsOf(shop).get(context.req.param('id'));
    const products = holding(shop, collection.id).map((product) => shownAt(shop, undefined).row(product));
    return context.json({ collection: { ...collection, products_count: products.length, products } });
  })
  .put('/tags/:id{[0-9]+}', body({ id: number(), tag: string().required(), products: array(amount().required()) }), (context) => {
    const { shop } = context.var;
    const { tag, products } = context.req.valid('json');
    const collection = collectionsOf(shop).get(context.req.param('id'));
    // Passes the record's id, not the text from the path: "3" would never equal 3, and the
    // collection would clash with itself.
    checkName(shop, tag, collection.id);
    collectionsOf(shop).change(collection.id, { tag });
    // Without `products` only the name changes, while an empty list takes all products out. A Set
    // doesn't convert, so the ids must be numbers to match.
    if (products) fill(shop, collection.id, new Set(products.map(Number)));
    return context.json({ status: 'success', tags: shown(shop) });
  })
  .delete('/tags/:id{[0-9]+}', (context) => {
    const { shop } = context.var;
    const { id } = collectionsOf(shop).get(context.req.param('id'));
    // Comes before the removal, so that no product goes on naming a collection that is gone.
    fill(shop, id, new Set());
    collectionsOf(shop).remove(id);
    return context.json({ status: 'success' });
  });
