/*
 * Keeps the discounts and coupons of each shop, fills them with samples, and changes and shows
 * what they cover. A row stores its covered items as pairs of kind and id; counts, full elements
 * and the marks for being on are worked out at reading, from the current tables and the clock.
 * Changes to the covered items go through one function that also refreshes the product prices.
 * Code that adds or deletes a discount itself has to call refreshPrices afterwards.
 */
import dayjs from 'dayjs';
import type { CouponRecord, DiscountItem, DiscountRecord, ItemChoice, ItemLists, ItemRef, OfferKind } from '@/features/discounts/types';
import { daysAgo, money, stamp } from '../data/values';
import { shownAt } from '../products/shown';
import { collectionsOf, productsOf } from '../products/records';
import { Table } from '../table';
import { perShop, type Shop } from '../world';
import { showDiscounts } from './prices';

/**
 * The part that discounts and coupons share, and all that marksOf and cover need to know of a row.
 */
interface Covering {
  covered: ItemRef[];
  valid_from: string;
  valid_till: string;
}
/**
 * The two marks are left out because they change with time alone; marksOf adds them when a row is
 * shown.
 */
type Discount = Omit<DiscountRecord, 'is_active' | 'is_valid'> & Covering;
type Coupon = Omit<CouponRecord, 'is_active' | 'is_valid'> & Covering;

/** From so many days ago until so many days ago; days to come are negative. */
const during = (from: number, till: number) => ({ valid_from: stamp(daysAgo(from)), valid_till: stamp(daysAgo(till)), created_at: stamp(daysAgo(from + 1)) });
const percent = (value: number) => ({ type: 'percentage' as const, value: money(value), max_discount: '0.00' });

/** A product with variations is covered by way of these. */
const refsOf = ({ id, variations }: { id: number; variations: { id: number }[] }): ItemRef[] =>
  variations.length > 0 ? variations.map((variation) => ({ kind: 'variation' as const, elementId: variation.id })) : [{ kind: 'product', elementId: id }];
/**
 * {origin} stays in the string as plain text; only the id is filled in here.
 */
const url = (id: number) => `{origin}/outside/discounts/${id}`;

export const discountsOf = perShop((shop) => {
  const products = productsOf(shop).list();
  // Sample products carry discount 2 from the start, so its covered items are read back from them.
  // That way the table and the products agree before any refresh.
  const running = products.filter(({ discounts }) => discounts.some(({ id }) => id === 2)).flatMap(refsOf);
  // One discount that is over, one that is on, and one that starts in 5 days and ends in 12. A
  // shop without orders starts with none.
  return new Table<Discount>(
    shop.size.orders === 0
      ? []
      : [
          { id: 1, ...percent(5), ...during(60, 30), url: url(1), covered: products.slice(0, 4).flatMap(refsOf) },
          { id: 2, ...percent(10), ...during(30, -30), url: url(2), covered: running },
          { id: 3, type: 'fixed', value: '1500.00', max_discount: '0.00', ...during(-5, -12), url: url(3), covered: [{ kind: 'collection', elementId: 2 }] },
        ],
  );
});

/**
 * One more than the number of past coupons, since the list below is made with a length of 13.
 */
const pastMonths = 14;
const pastCoupon = (index: number): Coupon => {
  // Index 0 gives 14 * 30 = 420, so that coupon ran from 420 until 392 days ago. Index 12, the
  // last, ran from 60 until 32 days ago, so all of these are over. The percentage goes round in
  // steps of 5, 10, 15 and 20 and is also the end of the code.
  const age = (pastMonths - index) * 30;
  return {
    id: index + 1,
    code: `${dayjs().subtract(age, 'day').format('MMM').toUpperCase()}${5 + (index % 4) * 5}`,
    description: 'Coupon of the month',
    ...percent(5 + (index % 4) * 5),
    ...during(age, age - 28),
    minimum_value: '0.00',
    class: 'cart',
    all: false,
    total_usage: 3 + index * 2,
    covered: [],
  };
};
/**
 * Ids 1 to 13 are the past coupons; 20 and 21 are on, one for the whole cart and one for single
 * items.
 */
export const couponsOf = perShop(
  (shop) =>
    new Table<Coupon>(
      shop.size.orders === 0
        ? []
        : [
            ...Array.from({ length: pastMonths - 1 }, (_, index) => pastCoupon(index)),
            {
              id: 20,
              code: 'OWAMBE15',
              description: 'For the party season',
              ...percent(15),
              ...during(20, -40),
              minimum_value: '20000.00',
              class: 'cart',
              all: false,
              total_usage: 7,
              covered: [],
            },
            {
              id: 21,
              code: 'GELE2000',
              description: 'Headties and what goes with them, for regular customers who ask for it at the counter',
              type: 'fixed',
              value: '2000.00',
              max_discount: '0.00',
              ...during(10, -20),
              minimum_value: '0.00',
              class: 'item',
              all: false,
              total_usage: 1,
              // A collection and a product of the same number are two things.
              covered: [...productsOf(shop).list().slice(0, 2).flatMap(refsOf), { kind: 'collection', elementId: 3 }, { kind: 'product', elementId: 3 }],
            },
          ],
    ),
);

/**
 * Keyed by kind, so that one function can serve both tables.
 */
export const offersOf = { discount: discountsOf, coupon: couponsOf };
const offerIn = (shop: Shop, kind: OfferKind, id: string): Discount | Coupon => offersOf[kind](shop).get(id);

/** How many items of each kind it covers. What was deleted meanwhile doesn't count. */
function countsOf(shop: Shop, covered: ItemRef[]) {
  const products = productsOf(shop).list();
  const there = {
    product: new Set(products.map(({ id }) => id)),
    variation: new Set(products.flatMap(({ variations }) => variations.map(({ id }) => id))),
    collection: new Set(
      collectionsOf(shop)
        .list()
        .map(({ id }) => id),
    ),
  };
  // Ids are only unique within a kind, so each is looked up in the set of its own kind.
  const count = (kind: ItemRef['kind']) => covered.filter((item) => item.kind === kind && there[kind].has(item.elementId)).length;
  return { products_count: count('product'), collections_count: count('collection'), product_variations_count: count('variation') };
}

/** Whether it is on follows from the time. */
function marksOf({ valid_from, valid_till }: Covering) {
  // The dates are compared as text. That gives the order in time only while all of them share one
  // layout with the year first, as the routes build it.
  const now = stamp(dayjs());
  // Valid means not over yet, so a discount that starts in 5 days is valid but not active. One
  // that ends at this very second is neither.
  return { is_valid: valid_till > now, is_active: valid_from <= now && valid_till > now };
}

// As the app gets them:
export const shownCoupon = (coupon: Coupon) => ({ ...coupon, covered: undefined, ...marksOf(coupon) });
/**
 * Setting covered to undefined keeps the list out of the JSON; only its counts are sent.
 */
export const shownDiscount = (shop: Shop, discount: Discount) => ({
  ...discount,
  covered: undefined,
  ...marksOf(discount),
  ...countsOf(shop, discount.covered),
});

/** What was chosen, as single items. */
export function chosenItems(shop: Shop, choice: ItemChoice): ItemRef[] {
  const named = (kind: ItemRef['kind'], ids: number[]) => ids.map((elementId): ItemRef => ({ kind, elementId }));
  const collections = named('collection', choice.collections);
  // "All" is written out as the products of this moment, so a product added later is not covered
  // by it.
  if (choice.all) return [...productsOf(shop).list().flatMap(refsOf), ...collections];
  return [...named('product', choice.products), ...named('variation', choice.product_variations), ...collections];
}

/**
 * Both parts have to match, as product 3 and collection 3 are different items.
 */
const isSame = (one: ItemRef, other: ItemRef) => one.kind === other.kind && one.elementId === other.elementId;

function cover(shop: Shop, kind: OfferKind, id: string, covered: ItemRef[]) {
  // The cast narrows the two table types to the fields they share, so that change can be called on
  // either.
  (offersOf[kind](shop) as Table<Covering & { id: number }>).change(id, { covered });
  // Only discounts are read there, so what a coupon covers never shows in a product's price.
  refreshPrices(shop);
}

export function addItems(shop: Shop, kind: OfferKind, id: string, choice: ItemChoice) {
  const { covered } = offerIn(shop, kind, id);
  // Items that are covered already are skipped, so adding the same choice twice leaves one entry
  // of each.
  cover(shop, kind, id, [...covered, ...chosenItems(shop, choice).filter((item) => !covered.some((other) => isSame(item, other)))]);
}

/**
 * Lists that weren't sent count as empty, so they remove nothing.
 */
export function removeItems(shop: Shop, kind: OfferKind, id: string, { products = [], product_variations = [], collections = [] }: Partial<ItemLists>) {
  const { covered } = offerIn(shop, kind, id);
  const gone = chosenItems(shop, { all: false, products, product_variations, collections });
  // A coupon knows a variation by the name of a product, too.
  for (const elementId of kind === 'coupon' ? products : []) {
    // If 12 is sent as a product and the coupon covers no product 12, it is taken as variation 12.
    // Where product 12 is covered, only that one goes, and a variation 12 stays.
    if (!covered.some((item) => isSame(item, { kind: 'product', elementId }))) gone.push({ kind: 'variation', elementId });
  }
  cover(
    shop,
    kind,
    id,
    covered.filter((item) => !gone.some((other) => isSame(item, other))),
  );
}

/** To be called after every change of a discount. */
export const refreshPrices = (shop: Shop) =>
  showDiscounts(
    shop,
    discountsOf(shop)
      .list()
      .filter((discount) => marksOf(discount).is_active),
  );

/**
 * The doubled backslash is an escape; the text that goes out has a single one.
 */
const types = { product: 'App\\Product', variation: 'App\\ProductVariation', collection: 'App\\Collection' };

/** The items that a discount or coupon covers. What was deleted meanwhile doesn't count. */
export function shownItems(shop: Shop, kind: OfferKind, id: string): DiscountItem[] {
  const { row } = shownAt(shop, undefined);
  const products = new Map(
    productsOf(shop)
      .list()
      .map((product) => [product.id, product]),
  );
  const collections = new Map(
    collectionsOf(shop)
      .list()
      .map((collection) => [collection.id, collection]),
  );
  // Leads from a variation's id to its product, which holds the title and the image that the
  // variation is shown with.
  const owners = new Map([...products.values()].flatMap((product) => product.variations.map((variation) => [variation.id, product] as const)));
  // Gives undefined for an item whose collection, product or variation is gone, and the caller
  // then drops it.
  const elementOf = ({ kind: type, elementId }: ItemRef) => {
    if (type === 'collection') {
      const collection = collections.get(elementId);
      return collection && { ...collection, products_count: [...products.values()].filter((product) => product.collections.includes(elementId)).length };
    }
    // For a variation this finds the product that owns it, and the variation itself is picked out
    // of that below.
    const product = (type === 'product' ? products : owners).get(elementId);
    if (!product || type === 'product') return product && row(product, false);
    const { image, thumbnail_url, title } = product;
    return { ...product.variations.find((variation) => variation.id === elementId), product_title: title, image, thumbnail_url };
  };
  // The keys are built from the kind: a discount's items have discountable_type, discountable_id
  // and discountable, a coupon's the same with couponable.
  const prefix = `${kind}able`;
  return offerIn(shop, kind, id).covered.flatMap((item) => {
    const element = elementOf(item);
    return element ? [{ [`${prefix}_type`]: types[item.kind], [`${prefix}_id`]: item.elementId, [prefix]: element }] : [];
  });
}
