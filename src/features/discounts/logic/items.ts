import { idOf, isRecord, reader, textOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';
import type { ItemLists, ItemRef, OfferKind } from '../types';

const kinds: Partial<Record<string, ItemRef['kind']>> = { 'App\\Collection': 'collection', 'App\\ProductVariation': 'variation' };

/** What is shown of an item that a discount or a coupon covers. */
export const readOfferItem = reader((item) => {
  const kind = kinds[textOf(item.discountable_type ?? item.couponable_type)] ?? 'product';
  const elementId = idOf(item.discountable_id ?? item.couponable_id) ?? 0;
  const found = item.discountable ?? item.couponable;
  const element = isRecord(found) ? found : {};
  return {
    /** Ids of products, variations and collections may be equal. */
    id: `${kind} ${elementId}`,
    kind,
    elementId,
    name: textOf({ collection: element.tag, variation: element.product_title, product: element.name }[kind]),
    variant: textOf(element.variant),
    products_count: amountOf(element.products_count),
    price: amountOf(element.sales) || amountOf(element.price),
    /** The address of its picture; empty where it has none. */
    picture: element.image ? textOf(element.thumbnail_url) : '',
  };
});
export type OfferItem = ReturnType<typeof readOfferItem>;

const idsOf = (items: readonly ItemRef[], wanted: ItemRef['kind']) => items.filter(({ kind }) => kind === wanted).map(({ elementId }) => elementId);

/** Items as the back end takes them. */
export const itemLists = (items: readonly ItemRef[]): ItemLists =>
  ({ products: idsOf(items, 'product'), collections: idsOf(items, 'collection'), product_variations: idsOf(items, 'variation') });

/**
 * What removes a single item. A coupon's variation goes by the name of a product, unless a product of the same number is covered, too:
 * that one would go in its place.
 */
export function removalOf({ kind, elementId }: ItemRef, owner: OfferKind, covered: readonly ItemRef[]): Partial<ItemLists> {
  if (kind === 'collection') return { collections: [elementId] };
  const isNamedProduct = kind === 'product' || (owner === 'coupon' && !idsOf(covered, 'product').includes(elementId));
  return isNamedProduct ? { products: [elementId] } : { product_variations: [elementId] };
}
