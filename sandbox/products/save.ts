import { money } from '../data/values';
import { refuseField } from '../strict';
import type { Shop } from '../world';
import { completed, type Product, type ProductFields, type Variation } from './data';
import { collectionsOf, moveStock, productsOf } from './records';
import type { SentProduct } from './requests';

type Amount = number | string | null | undefined;
const priceOf = (amount: Amount) => money(Number(amount ?? 0));
/** A price that nobody has named is none. */
const optionalPrice = (amount: Amount) => (Number(amount) ? money(Number(amount)) : null);

const given = <Fields extends object>(fields: Fields) => Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<Fields>;

/** Collections come by name. A new name makes a new one. */
function collectionIds(shop: Shop, names: string[]): number[] {
  const table = collectionsOf(shop);
  return names.map((tag) => (table.list().find((collection) => collection.tag === tag) ?? table.add({ tag, url: `{origin}/outside/collections/${encodeURIComponent(tag)}` })).id);
}

/** A new variation comes without an id, and starts without stock. */
function variationsOf(shop: Shop, sent: NonNullable<SentProduct['variations']>, known: readonly Variation[]): Variation[] {
  let lastId = Math.max(0, ...productsOf(shop).list().flatMap(({ variations }) => variations.map(({ id }) => id)));
  return sent.map(({ id, variant, price, sales, cost }) => {
    const kept = known.find((variation) => variation.id === id) ?? { id: (lastId += 1), has_discount: false, discounts: [], image: null, stock: {} };
    return { ...kept, variant, price: priceOf(price), sales: optionalPrice(sales), cost: optionalPrice(cost) };
  });
}

const changesOf = (shop: Shop, sent: SentProduct, known?: Product): Partial<ProductFields> => given({
  title: sent.title, description: sent.description ?? undefined, details: sent.details ?? undefined, status: sent.status, unit: sent.unit, options: sent.options as Product['options'],
  price: sent.price === undefined ? undefined : priceOf(sent.price), sales: sent.sales === undefined ? undefined : optionalPrice(sent.sales),
  cost: sent.cost === undefined ? undefined : optionalPrice(sent.cost), images: sent.images as Product['images'], collections: sent.tags && collectionIds(shop, sent.tags),
  variations: sent.variations && variationsOf(shop, sent.variations, known?.variations ?? []), use_multilocation: sent.location_ids && sent.location_ids.length > 1,
});

const checkTitle = ({ title }: SentProduct) => { if (title.trim() === '') refuseField('title', 'The title field is required.'); };

/** What a new variation was given is added at the location of the request. */
function stockNewVariations(shop: Shop, { location_id, variations = [] }: SentProduct, product: Product, user: { name: string }) {
  for (const [place, { id, quantity, stock }] of variations.entries()) {
    const count = Number(stock || quantity);
    if (!id && count) moveStock(shop, { product_id: product.id, variation_id: product.variations[place]!.id, location_id: location_id ?? shop.locations[0]!.id, quantity: count, reason: 'added', user });
  }
}

const blank: ProductFields = {
  title: '', description: '', details: '', status: 1, featured: false, price: '0.00', sales: null, cost: null, has_discount: false, discounts: [], manage_stock: 1, unit: 'pc',
  use_multilocation: false, images: [], collections: [], options: [], variations: [], stock: {},
};

export function addProduct(shop: Shop, sent: SentProduct, user: { name: string }): Product {
  checkTitle(sent);
  const product = productsOf(shop).add(completed({ ...blank, ...changesOf(shop, sent) }));
  stockNewVariations(shop, sent, product, user);
  if (product.variations.length === 0 && sent.stock) {
    moveStock(shop, { product_id: product.id, location_id: sent.location_id ?? shop.locations[0]!.id, quantity: sent.stock, reason: 'added', user });
  }
  return productsOf(shop).get(product.id);
}

/** Only what was sent changes. Stock has a request of its own. */
export function changeProduct(shop: Shop, id: string, sent: SentProduct, user: { name: string }): Product {
  checkTitle(sent);
  const known = productsOf(shop).get(id);
  const product = productsOf(shop).change(id, completed({ ...known, ...changesOf(shop, sent, known) }));
  stockNewVariations(shop, sent, product, user);
  return productsOf(shop).get(id);
}
