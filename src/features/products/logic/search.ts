import { listOf, textOf } from '@/utils/answer';
import { makeLowerCase, stripHTML } from '@/utils/text';
import type { Collection, ProductRecord } from '../types';

/** Whether a product has the text in one of its fields, or is what the text names: "published", "out of stock". */
export function searchProduct(product: ProductRecord, search: string): boolean {
  const wanted = makeLowerCase(search);
  const marks = [product.draft && 'draft', product.featured && 'featured', product.published && 'published', product.in_stock ? 'in stock' : 'out of stock'];
  const texts: unknown[] = [
    product.currency_code,
    product.description,
    stripHTML(textOf(product.details)),
    product.id,
    product.name,
    product.sales || product.price,
    product.quantity,
    product.title,
    product.unit,
    ...listOf(product.tags).map(({ tag }) => tag),
    ...listOf(product.variations).map(({ variant }) => variant),
  ];
  return marks.includes(wanted) || texts.some((text) => makeLowerCase(textOf(text)).includes(wanted));
}

export const searchTag = ({ tag }: Collection, search: string) => makeLowerCase(tag).includes(makeLowerCase(search));

/** Copies of the products that name the collection among their own. */
export function getResolvedInitialCollectionItems(collectionId: number | undefined, products: ProductRecord[] | null | undefined): ProductRecord[] {
  if (!collectionId) return [];
  return listOf(products).flatMap((product) =>
    listOf(product.tags)
      .filter(({ id }) => id === collectionId)
      .map(() => ({ ...product })),
  );
}
