/*
 * Works out which running discounts cover each product and variation of a shop, and writes those
 * discounts and the resulting sale price into the product table. Covered items become keys such as
 * "variation 12", and these are matched against each item's own key and those of its collections.
 * The sale an item had before its first discount is kept per shop, so it can come back once
 * nothing covers the item any more.
 */
import type { DiscountRecord, ItemRef } from '@/features/discounts/types';
import type { ItemDiscount } from '@/features/products/types';
import { money } from '../data/values';
import { completed, type Product, type Variation } from '../products/data';
import { productsOf } from '../products/records';
import { perShop, type Shop } from '../world';

interface Running extends Pick<DiscountRecord, 'id' | 'type' | 'value'> {
  covered: ItemRef[];
}

/** The sale that an item had by itself, before a discount covered it. */
const ownSales = perShop(() => new Map<string, string | null>());

/**
 * A fixed value is taken off as it is, a percentage by share: 20000 with 10 percent gives 18000.
 * The floor of 0 matters for fixed values, as 1500 off 1000 would otherwise be negative.
 */
function reduced(price: string, { type, value }: ItemDiscount) {
  const reduction = type === 'fixed' ? Number(value) : (Number(price) * Number(value)) / 100;
  return money(Math.max(0, Number(price) - reduction));
}

function withDiscounts<Item extends Product | Variation>(shop: Shop, key: string, item: Item, discounts: ItemDiscount[]): Item {
  const own = ownSales(shop);
  const before = item.discounts.map(({ id }) => id).join();
  // Handing back the very same object is the sign for "nothing changed" that showDiscounts tests
  // for. Only ids and their order are compared.
  if (before === discounts.map(({ id }) => id).join()) return item;
  // The samples that start with a discount have no sale of their own.
  if (!own.has(key)) own.set(key, item.has_discount ? null : item.sales);
  // Discounts don't add up: the first alone sets the price, though all are listed.
  const [first] = discounts;
  return { ...item, discounts, has_discount: first !== undefined, sales: first ? reduced(item.price, first) : (own.get(key) ?? null) };
}

/** Shows on every product and variation which of the running discounts cover it, and what it costs by that. */
export function showDiscounts(shop: Shop, discounts: Running[]) {
  const running = discounts.map(({ id, type = 'percentage', value, covered }) => ({
    discount: { id, type, value, is_active: true } satisfies ItemDiscount,
    covered: new Set(covered.map(({ kind, elementId }) => `${kind} ${elementId}`)),
  }));
  // Keeps the order of the discounts passed in, which decides whose price wins.
  const on = (...keys: string[]) => running.filter(({ covered }) => keys.some((key) => covered.has(key))).map(({ discount }) => discount);
  const products = productsOf(shop);
  for (const product of products.list()) {
    const collections = product.collections.map((id) => `collection ${id}`);
    const variations = product.variations.map((variation) =>
      withDiscounts(shop, `variation ${variation.id}`, variation, on(`variation ${variation.id}`, ...collections)),
    );
    // A product also counts as covered when just one of its variations is.
    const ofVariations = product.variations.map(({ id }) => `variation ${id}`);
    const next = withDiscounts(shop, `product ${product.id}`, product, on(`product ${product.id}`, ...collections, ...ofVariations));
    if (next !== product || variations.some((variation, place) => variation !== product.variations[place]))
      products.change(product.id, completed({ ...next, variations }));
  }
}
