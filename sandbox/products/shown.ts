/*
 * Turns stored products into the records that the app receives, seen from one location or from all
 * together. Calling shownAt reads the reserving orders and the collections once and returns two
 * functions that share them, so a long list of rows doesn't gather them again. One gives the row
 * for lists; the other adds the orders that hold the product. Nothing is stored here.
 */
import type { ProductRecord, ProductVariationRecord } from '@/features/products/types';
import type { Order } from '../orders/data';
import { ordersOf, shownOrder } from '../orders/records';
import type { Shop } from '../world';
import { formatted, type Product, type Stock, type Variation } from './data';
import { collectionsOf } from './records';

/** The orders that hold stock: those whose reservation has not run out. */
const reservingOrders = (shop: Shop): Order[] =>
  ordersOf(shop)
    .list()
    .filter(({ reserved_until }) => reserved_until && new Date(reserved_until.replace(' ', 'T')) > new Date());

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** The shop's products as the app gets them: with the stock of one location, or of all where it names none. */
export function shownAt(shop: Shop, location: string | undefined) {
  // Missing, empty and '0' all become undefined, which means all locations.
  const at = Number(location) || undefined;
  // With 4 at location 1 and 3 at location 2, location 2 gives 3, no location gives 7, and a
  // location without an entry gives 0.
  const here = (stock: Stock) => (at ? (stock[at] ?? 0) : sum(Object.values(stock)));
  const orders = reservingOrders(shop).filter(({ location_id }) => !at || location_id === at);
  const collections = new Map(
    collectionsOf(shop)
      .list()
      .map((collection) => [collection.id, collection]),
  );
  const reservedItems = orders.flatMap(({ items }) => items);
  const reserved = (product: number) => sum(reservedItems.filter(({ id }) => id === product).map(({ quantity }) => quantity));
  // Goes by the variation's id alone, which works because ids are unique across the shop's
  // products.
  const reservedOf = (variation: number) => sum(reservedItems.filter(({ variant }) => variant === variation).map(({ quantity }) => quantity));

  const variationShown = ({ stock, ...variation }: Variation): ProductVariationRecord => ({
    ...variation,
    ...formatted(variation),
    quantity: here(stock),
    reserved_quantity: reservedOf(variation.id),
  });

  /** As it stands in a list, which can leave out the variations. */
  function row(product: Product, hasVariations = true): ProductRecord {
    // These three are taken out because the record shows them in another form: as a quantity, as
    // tags and as shown variations.
    const { stock, collections: ids, variations, ...record } = product;
    // Once a product has variations, its own stock no longer counts.
    const quantity = variations.length > 0 ? sum(variations.map((variation) => here(variation.stock))) : here(stock);
    return {
      ...record,
      url: `https://${shop.info.url}/products/${product.id}`,
      quantity,
      in_stock: quantity > 0,
      reserved_quantity: reserved(product.id),
      variationCount: variations.length,
      variations: hasVariations ? variations.map(variationShown) : undefined,
      tags: ids.flatMap((id) => collections.get(id) ?? []).map(({ id, tag }) => ({ id, tag })),
    };
  }
  // Builds on the row with its variations. An order is listed once, even if several of its items
  // are of this product.
  const whole = (product: Product): ProductRecord => ({
    ...row(product),
    reserved_orders: orders.filter(({ items }) => items.some(({ id }) => id === product.id)).map((order) => shownOrder(shop, order)),
  });
  return { row, whole };
}
