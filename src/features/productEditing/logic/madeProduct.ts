import { listOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';
import { areObjectsEqual } from '@/utils/object';
import type { ProductDraft } from '../types';

type Told = Pick<ProductDraft, 'title' | 'price' | 'variations'>;

const namesIn = (variations: Told['variations']) => new Set(listOf(variations).map(({ variant }) => variant));

/** Whether a product is what a new one has become: the same title and variations, or the same price where it has none. */
export function isProductOf(product: Told, sent: Told): boolean {
  const [made, wanted] = [product, sent].map(({ variations }) => namesIn(variations));
  const hasSamePrice = wanted!.size > 0 || amountOf(product.price) === amountOf(sent.price);
  return product.title?.trim() === sent.title?.trim() && hasSamePrice && areObjectsEqual(made, wanted);
}
