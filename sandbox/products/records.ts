import { now } from '../data/values';
import { Table } from '../table';
import { hasOwnPlace, perShop, type Shop } from '../world';
import { collectionCount, sampleCollections, sampleProducts, type Product, type Stock } from './data';

/** The shop's products, with what lies at each location: `quantityAt` reads it, and only `moveStock` changes it. */
export const productsOf = perShop((shop) => {
  const products = sampleProducts(shop.size.products);
  return new Table<Product>(hasOwnPlace(shop) ? products.map((product) => stockedAtHome(shop, product)) : products);
});
export const collectionsOf = perShop((shop) => new Table(sampleCollections(shop.size.products > 0 ? collectionCount : 0)));

interface Place {
  product_id: number;
  /** Of a product with variations. */
  variation_id?: number | null;
  location_id: number;
}
export interface StockMove extends Place {
  /** Negative for what was taken. */
  quantity: number;
  reason: 'added' | 'removed' | 'sold' | 'returned';
  /** The order that sold it or gave it back. */
  order_id?: number;
  /** Who did it; nobody for a sale on the website. */
  user?: { name: string };
}
export type Movement = StockMove & { quantity_before: number; quantity_after: number; created_at: string };

/** What has moved since the sandbox started, the latest first. */
export const movementsOf = perShop((): Movement[] => []);

function stockOf(shop: Shop, { product_id, variation_id }: Place): Stock {
  const product = productsOf(shop).get(product_id);
  return (variation_id ? product.variations.find(({ id }) => id === variation_id) : product)?.stock ?? {};
}

export const quantityAt = (shop: Shop, place: Place) => stockOf(shop, place)[place.location_id] ?? 0;

/** Takes from a location's stock or adds to it, and writes it into the ledger. What was deleted meanwhile has none. */
export function moveStock(shop: Shop, move: StockMove): void {
  const products = productsOf(shop);
  const { product_id, variation_id, location_id, quantity } = move;
  const product = products.list().find(({ id }) => id === product_id);
  if (!product || (variation_id && !product.variations.some(({ id }) => id === variation_id))) return;
  const quantity_before = quantityAt(shop, move);
  const stock = { ...stockOf(shop, move), [location_id]: quantity_before + quantity };
  products.change(
    product_id,
    variation_id ? { variations: product.variations.map((variation) => (variation.id === variation_id ? { ...variation, stock } : variation)) } : { stock },
  );
  movementsOf(shop).unshift({ ...move, quantity_before, quantity_after: quantity_before + quantity, created_at: now() });
}

function stockedAtHome(shop: Shop, product: Product): Product {
  const atHome = ({ 1: quantity = 0 }: Stock): Stock => ({ [shop.locations[0]!.id]: quantity });
  return { ...product, stock: atHome(product.stock), variations: product.variations.map((variation) => ({ ...variation, stock: atHome(variation.stock) })) };
}

/** Fills a new shop with a few products to look around with. */
export function addSampleProducts(shop: Shop): void {
  for (const product of sampleProducts(1000).slice(0, 5)) productsOf(shop).add({ ...stockedAtHome(shop, product), collections: [] });
}
