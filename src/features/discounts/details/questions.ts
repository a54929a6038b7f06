import type { Question as AnyQuestion } from '@/components/overlays/QuestionDialog';
import { capitalizeWord } from '@/utils/text';
import type { OfferItem } from '../logic/items';
import type { OfferKind } from '../types';

export interface Question extends AnyQuestion {
  /** What is to be removed: one item by itself, or those that are ticked. Missing where the discount or coupon itself is to go. */
  item?: OfferItem;
  items?: readonly OfferItem[];
}

export const deletionOfOffer = (owner: OfferKind): Question => ({
  title: `Are you sure you want to delete this ${owner}?`,
  body: `${capitalizeWord(owner)} will be permanently deleted from your store`,
  button: `Delete ${owner}`,
});

export function removalOfOne(item: OfferItem, owner: OfferKind): Question {
  // Merchants call a variation a product.
  const kind = item.kind === 'collection' ? 'collection' : 'product';
  return {
    title: `Are you sure you want to remove this ${kind} from this ${owner}?`,
    body: `This ${owner} will no longer apply to the ${kind}`,
    button: `Remove ${kind}`,
    item,
  };
}

export const removalOfAll = (items: readonly OfferItem[], owner: OfferKind): Question => ({
  title: `Are you sure you want to remove these items from this ${owner}?`,
  body: `This ${owner} will no longer apply to the selected items`,
  button: 'Remove Items',
  items,
});
