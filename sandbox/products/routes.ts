import { Hono } from 'hono';
import { number, string } from 'yup';
import { finishStep } from '../shops';
import { body, digits, query } from '../strict';
import { matching, pageOf, paging } from '../table';
import type { Env } from '../world';
import { money } from '../data/values';
import { completed } from './data';
import { collectionsOf, productsOf } from './records';
import { shownAt } from './shown';

const filters = { location_id: digits(), variations: string().oneOf(['true', 'false']), status: string().oneOf(['', '0', '1']), collection: digits(), min_stock: digits(), max_stock: digits() };

/** A product as the quick form sends it: all else has its usual value. */
const plainProduct = (title: string, price: number) => completed({
  title, description: '', details: '', status: 0, featured: false, price: money(price), sales: null, cost: null, has_discount: false, discounts: [],
  manage_stock: 1, unit: 'pc', use_multilocation: false, images: [], collections: [], options: [], variations: [], stock: {},
});

export const routes = new Hono<Env>()
  .get('/v2/products', query({ ...paging, ...filters }), (context) => {
    const { variations: _, status, collection, min_stock, max_stock, location_id, ...asked } = context.req.valid('query');
    const { row } = shownAt(context.var.shop, location_id);
    const found = matching(productsOf(context.var.shop).list(), asked.search, ['name', 'description'])
      .filter((product) => (!status || product.status === Number(status)) && (!collection || product.collections.includes(Number(collection))))
      .map(row)
      .filter(({ quantity }) => (!min_stock || Number(quantity) >= Number(min_stock)) && (!max_stock || Number(quantity) <= Number(max_stock)));
    return context.json({ products: pageOf(found, asked) });
  })
  .get('/v2/products/:id{[0-9]+}', query({ location_id: digits() }), (context) => {
    const { shop } = context.var;
    return context.json({ product: shownAt(shop, context.req.valid('query').location_id).whole(productsOf(shop).get(context.req.param('id'))) });
  })
  .post('/products', body({ title: string().required(), price: number().required(), status: number().oneOf([0]).required(), location_id: number() }), (context) => {
    const { shop } = context.var;
    const { title, price } = context.req.valid('json');
    const product = shownAt(shop, undefined).whole(productsOf(shop).add(plainProduct(title, price)));
    finishStep(shop, 'created_first_product');
    return context.json({ product: { ...product, store: shop.info } });
  })
  .get('/v2/tags', query(paging), (context) => {
    const { shop } = context.var;
    const products = productsOf(shop).list();
    const count = (id: number) => products.filter(({ collections }) => collections.includes(id)).length;
    const tags = matching(collectionsOf(shop).list(), context.req.valid('query').search, ['tag']);
    return context.json({ tags: tags.map((tag) => ({ ...tag, products_count: count(tag.id) })) });
  });
