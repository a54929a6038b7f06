/*
 * Answers the requests that list, show, add, change and delete products, and takes in the routes
 * for collections and stock. A request is checked against its schema first, then the shop's table
 * is read or changed, and the result goes through shownAt, which adds quantities and reservations.
 * Handlers that save return the product as it stands afterwards.
 */
import { Hono } from 'hono';
import { finishStep } from '../shops';
import { body, digits, query } from '../strict';
import { matching, pageOf } from '../table';
import type { Env, Person } from '../world';
import { routes as collections } from './collections';
import { productsOf } from './records';
import { changedProduct, listQuery, newProduct } from './requests';
import { addProduct, changeProduct } from './save';
import { shownAt } from './shown';
import { routes as stock } from './stock';

const nameOf = ({ account }: Person) => ({ name: account.name ?? '' });

export const routes = new Hono<Env>()
  .get('/v2/products', query(listQuery), (context) => {
    // The rest, asked, keeps the search text and the paging.
    const { variations, status, collection, min_stock, max_stock, location_id, ...asked } = context.req.valid('query');
    const { row } = shownAt(context.var.shop, location_id);
    // Status and collection are tested on the stored product, before a row is built for it. The
    // bounds on stock have to wait for the row, since the quantity depends on the location. Query
    // values are text, so a bound of '0' is truthy and applies.
    const found = matching(productsOf(context.var.shop).list(), asked.search, ['name', 'description'])
      .filter((product) => (!status || product.status === Number(status)) && (!collection || product.collections.includes(Number(collection))))
      .map((product) => row(product, variations !== 'false'))
      .filter(({ quantity }) => (!min_stock || Number(quantity) >= Number(min_stock)) && (!max_stock || Number(quantity) <= Number(max_stock)));
    return context.json({ products: pageOf(found, asked) });
  })
  .get('/v2/products/:id{[0-9]+}', query({ location_id: digits() }), (context) => {
    const { shop } = context.var;
    return context.json({ product: shownAt(shop, context.req.valid('query').location_id).whole(productsOf(shop).get(context.req.param('id'))) });
  })
  .post('/products', body(newProduct), (context) => {
    const { shop, user } = context.var;
    const sent = context.req.valid('json');
    const product = addProduct(shop, sent, nameOf(user));
    // Comes after the product is added, so a refused title doesn't complete the step.
    finishStep(shop, 'created_first_product');
    // Without a location the empty text makes shownAt add up all locations.
    return context.json({ product: { ...shownAt(shop, String(sent.location_id ?? '')).whole(product), store: shop.info } });
  })
  .put('/products/:id{[0-9]+}', body(changedProduct), (context) => {
    const { shop, user } = context.var;
    const product = changeProduct(shop, context.req.param('id'), context.req.valid('json'), nameOf(user));
    // No location is named here, so the quantities cover all of them.
    return context.json({ product: shownAt(shop, undefined).whole(product) });
  })
  .delete('/products/:id{[0-9]+}', (context) => {
    productsOf(context.var.shop).remove(context.req.param('id'));
    return context.json({ success: true });
  })
  .route('/', collections)
  .route('/', stock);
