import type { Subject } from '@/services/recordChanges';
import { readCollection, readProduct } from './readProduct';

/** What a change of the product, its variations or its stock belongs to. */
export function productSubject(product: unknown): Subject {
  const { id, name, title } = readProduct(product);
  return { key: `product ${id}`, name: name || title || 'Product' };
}

export function collectionSubject(collection: unknown): Subject {
  const { id, tag } = readCollection(collection);
  return { key: `collection ${id}`, name: tag || 'Collection' };
}
