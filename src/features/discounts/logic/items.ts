import { idOf, isRecord, reader, textOf } from '@/utils/answer';
import { amountOf, hasAmount } from '@/utils/money';
import type { ChosenItems, ItemChoice, ItemLists, ItemRef, OfferKind } from '../types';

const kinds: Partial<Record<string, ItemRef['kind']>> = { 'App\\Collection': 'collection', 'App\\ProductVariation': 'variation' };

/** An item with an id that no other has, to be ticked or listed by. */
export type PickedItem = ItemRef & { id: string };
export const pickedItem = (kind: ItemRef['kind'], elementId: number): PickedItem => ({ id: `${kind} ${elementId}`, kind, elementId });

/** What is shown of an item that a discount or a coupon covers. */
export const readOfferItem = reader((item) => {
  const kind = kinds[textOf(item.discountable_type ?? item.couponable_type)] ?? 'product';
  const found = item.discountable ?? item.couponable;
  const element = isRecord(found) ? found : {};
  return {
    ...pickedItem(kind, idOf(item.discountable_id ?? item.couponable_id) ?? 0),
    name: textOf({ collection: element.tag, variation: element.product_title, product: element.name }[kind]),
    variant: textOf(element.variant),
    /** Of a collection, where the back end has counted them. */
    products_count: hasAmount(element.products_count) ? amountOf(element.products_count) : undefined,
    price: amountOf(element.sales) || amountOf(element.price),
    /** The address of its picture; empty where it has none. */
    picture: element.image ? textOf(element.thumbnail_url) : '',
  };
});
export type OfferItem = ReturnType<typeof readOfferItem>;

const idsOf = (items: readonly ItemRef[], wanted: ItemRef['kind']) => items.filter(({ kind }) => kind === wanted).map(({ elementId }) => elementId);

/** Items as the back end takes them. */
export const itemLists = (items: readonly ItemRef[]): ItemLists => ({
  products: idsOf(items, 'product'),
  collections: idsOf(items, 'collection'),
  product_variations: idsOf(items, 'variation'),
});

export const pickedItems = ({ products, collections, product_variations }: ItemLists): PickedItem[] => [
  ...products.map((id) => pickedItem('product', id)),
  ...collections.map((id) => pickedItem('collection', id)),
  ...product_variations.map((id) => pickedItem('variation', id)),
];

export const nothingChosen: ChosenItems = { all: false, products: [], collections: [], product_variations: [] };
export const itemChoice = ({ all, products, collections, product_variations }: ChosenItems): ItemChoice =>
  all ? { all, collections } : { all, products, collections, product_variations };

/**
 * What removes a single item. A coupon's variation goes by the name of a product, unless a product of the same number is covered, too:
 * that one would go in its place.
 */
export function removalOf({ kind, elementId }: ItemRef, owner: OfferKind, covered: readonly ItemRef[]): Partial<ItemLists> {
  if (kind === 'collection') return { collections: [elementId] };
  const isNamedProduct = kind === 'product' || (owner === 'coupon' && !idsOf(covered, 'product').includes(elementId));
  return isNamedProduct ? { products: [elementId] } : { product_variations: [elementId] };
}
