/*
 * Turns what the product form sends into stored products. Fields are first translated by
 * changesOf, which leaves out whatever wasn't sent, and then laid over a blank product or over the
 * known one. Stock doesn't travel with these fields: it is added afterwards through moveStock, so
 * that it also gets a ledger entry. Both ways of saving end by reading the product again, because
 * those moves change it after it was saved.
 */
import { money } from '../data/values';
import { refuseField } from '../strict';
import type { Shop } from '../world';
import { completed, type Product, type ProductFields, type Variation } from './data';
import { collectionsOf, moveStock, productsOf } from './records';
import type { SentProduct } from './requests';

interface User {
  name: string;
}
type Amount = number | string | null | undefined;
const priceOf = (amount: Amount) => money(Number(amount ?? 0));
/** A price that nobody has named doesn't count. */
const optionalPrice = (amount: Amount) => (Number(amount) ? money(Number(amount)) : null);

/**
 * A key with the value undefined would overwrite the known value when spread, so such keys are
 * removed. Null stays, which is how a sale price can be cleared.
 */
const given = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<Fields>;

/** Collections come by name. A new name makes a new one. */
function collectionIds(shop: Shop, names: string[]): number[] {
  const table = collectionsOf(shop);
  // Names are compared exactly, so a different capital letter makes another collection.
  const known = (tag: string) => table.list().find((collection) => collection.tag === tag);
  return names.map((tag) => (known(tag) ?? table.add({ tag, url: `{origin}/outside/collections/${encodeURIComponent(tag)}` })).id);
}

/** A new variation comes without an id, and starts without stock. */
function variationsOf(shop: Shop, sent: NonNullable<SentProduct['variations']>, known: readonly Variation[]): Variation[] {
  // Ids are counted across the whole shop, because a variation can be asked for by its id alone,
  // without its product. If the highest is 40, two new ones get 41 and 42. The 0 covers a shop
  // without variations.
  let lastId = Math.max(
    0,
    ...productsOf(shop)
      .list()
      .flatMap(({ variations }) => variations.map(({ id }) => id)),
  );
  return sent.map(({ id, variant, price, sales, cost }) => {
    // A known variation keeps its stock, image and discounts whatever was sent for them. One that
    // is known but not sent drops out of the list.
    const kept = known.find((variation) => variation.id === id) ?? { id: (lastId += 1), has_discount: false, discounts: [], image: null, stock: {} };
    return { ...kept, variant, price: priceOf(price), sales: optionalPrice(sales), cost: optionalPrice(cost) };
  });
}

/**
 * Undefined means not sent. For prices null counts as sent: price becomes 0, and sales and cost
 * become null. A null description or details leaves the old text.
 */
const changesOf = (shop: Shop, sent: SentProduct, known?: Product): Partial<ProductFields> =>
  given({
    title: sent.title,
    description: sent.description ?? undefined,
    details: sent.details ?? undefined,
    status: sent.status,
    unit: sent.unit,
    price: sent.price === undefined ? undefined : priceOf(sent.price),
    sales: sent.sales === undefined ? undefined : optionalPrice(sent.sales),
    cost: sent.cost === undefined ? undefined : optionalPrice(sent.cost),
    images: sent.images as Product['images'],
    collections: sent.tags && collectionIds(shop, sent.tags),
    options: sent.options as Product['options'],
    variations: sent.variations && variationsOf(shop, sent.variations, known?.variations ?? []),
    use_multilocation: sent.location_ids && sent.location_ids.length > 1,
  });

/**
 * The schema accepts a title of spaces, so it is refused here, before anything is changed.
 */
const checkTitle = ({ title }: SentProduct) => {
  if (title.trim() === '') refuseField('title', 'The title field is required.');
};

/** What came with a new product or variation lies at the location of the request. */
function addStock(shop: Shop, { location_id = shop.locations[0]!.id }: SentProduct, user: User, product_id: number, count: unknown, variation_id?: number) {
  // Zero, empty text and a missing count move nothing, and so leave no entry in the ledger.
  if (Number(count)) moveStock(shop, { product_id, variation_id, location_id, quantity: Number(count), reason: 'added', user });
}
/**
 * Pairs sent and saved variations by their place in the list, so variationsOf must keep the order
 * in which they came.
 */
function stockNewVariations(shop: Shop, sent: SentProduct, user: User, { id, variations }: Product) {
  for (const [place, variation] of (sent.variations ?? []).entries()) {
    // Those with an id are skipped, so saving a product again doesn't add its stock twice. Stock
    // that is empty or 0 gives way to quantity.
    if (!variation.id) addStock(shop, sent, user, id, variation.stock || variation.quantity, variations[place]!.id);
  }
}

const blank: ProductFields = {
  title: '',
  description: '',
  details: '',
  status: 1,
  featured: false,
  price: '0.00',
  sales: null,
  cost: null,
  has_discount: false,
  discounts: [],
  manage_stock: 1,
  unit: 'pc',
  use_multilocation: false,
  images: [],
  collections: [],
  options: [],
  variations: [],
  stock: {},
};

export function addProduct(shop: Shop, sent: SentProduct, user: User): Product {
  checkTitle(sent);
  // Of one that is made in the middle of a sale nobody has said how many there are: it can be sold, and isn't counted.
  const isCounted = sent.stock !== undefined || (sent.variations ?? []).length > 0;
  // The product has to be in the table before its stock is added, as moveStock looks it up there
  // and does nothing if it's missing.
  const product = productsOf(shop).add(completed({ ...blank, manage_stock: isCounted ? 1 : 0, ...changesOf(shop, sent) }));
  stockNewVariations(shop, sent, user, product);
  // With variations, the product's own count is ignored: a stock of 10 beside a variation of 4
  // adds 4.
  if (product.variations.length === 0) addStock(shop, sent, user, product.id, sent.stock);
  return productsOf(shop).get(product.id);
}

/** Only what was sent changes. Stock has a request of its own. */
export function changeProduct(shop: Shop, id: string, sent: SentProduct, user: User): Product {
  checkTitle(sent);
  // Read before the change, as the known variations are needed to keep their stock.
  const known = productsOf(shop).get(id);
  const product = productsOf(shop).change(id, completed({ ...known, ...changesOf(shop, sent, known) }));
  stockNewVariations(shop, sent, user, product);
  return productsOf(shop).get(id);
}
