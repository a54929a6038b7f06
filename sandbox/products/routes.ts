import { Hono } from 'hono';
import { number, string } from 'yup';
import { finishStep } from '../shops';
import { body, digits, query } from '../strict';
import { matching, pageOf, paging, Table } from '../table';
import { perShop, type Env } from '../world';
import { money, naira } from '../data/values';
import { collectionCount, sampleCollections, sampleProducts, type Product } from './data';

export const productsOf = perShop((shop) => new Table<Product>(sampleProducts(shop.size.products)));
export const collectionsOf = perShop((shop) => new Table(sampleCollections(shop.size.products > 0 ? collectionCount : 0)));

const filters = { location_id: digits(), variations: string().oneOf(['true', 'false']), status: string().oneOf(['', '0', '1']), collection: digits(), min_stock: digits(), max_stock: digits() };

/** A product as the quick form sends it: all else has its usual value. */
const plainProduct = (title: string, price: number): Omit<Product, 'id' | 'created_at'> => ({
  name: title, title, description: '', details: '', url: '{origin}/outside/products/new', status: 0, published: false, draft: true, featured: false, in_stock: false,
  currency_code: 'NGN', price: money(price), sales: null, cost: money(0), price_formatted: naira(price), sales_formatted: null, min_selling_price: price,
  max_selling_price: price, has_discount: false, discounts: [], manage_stock: 0, quantity: 0, reserved_quantity: 0, reserved_orders: [], unit: 'pc',
  use_multilocation: false, image: null, thumbnail_url: null, images: [], tags: [], options: [], variations: [], variationCount: 0,
});

export const routes = new Hono<Env>()
  .get('/v2/products', query({ ...paging, ...filters }), (context) => {
    const { variations, status, collection, min_stock, max_stock, ...asked } = context.req.valid('query');
    const found = matching(productsOf(context.var.shop).list(), asked.search, ['name', 'description']).filter((product) =>
      (!status || product.status === Number(status)) && (!collection || product.tags.some(({ id }) => id === Number(collection)))
      && (!min_stock || product.quantity >= Number(min_stock)) && (!max_stock || product.quantity <= Number(max_stock)));
    const products = pageOf(found, asked);
    const data = variations === 'false' ? products.data.map((product) => ({ ...product, variations: undefined })) : products.data;
    return context.json({ products: { ...products, data } });
  })
  .get('/v2/products/:id{[0-9]+}', query({ location_id: digits() }), (context) => context.json({ product: productsOf(context.var.shop).get(context.req.param('id')) }))
  .post('/products', body({ title: string().required(), price: number().required(), status: number().oneOf([0]).required(), location_id: number() }), (context) => {
    const { shop } = context.var;
    const { title, price } = context.req.valid('json');
    const product = productsOf(shop).add(plainProduct(title, price));
    finishStep(shop, 'created_first_product');
    return context.json({ product: { ...product, store: shop.info } });
  })
  .get('/v2/tags', query(paging), (context) => {
    const { shop } = context.var;
    const products = productsOf(shop).list();
    const count = (id: number) => products.filter(({ tags }) => tags.some((tag) => tag.id === id)).length;
    const tags = matching(collectionsOf(shop).list(), context.req.valid('query').search, ['tag']);
    return context.json({ tags: tags.map((tag) => ({ ...tag, products_count: count(tag.id) })) });
  });
