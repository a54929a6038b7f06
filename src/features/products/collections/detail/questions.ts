import type { Question as AnyQuestion } from '@/components/overlays/QuestionDialog';
import { capitalizeWord } from '@/utils/text';

export interface Question extends AnyQuestion {
  /** The products that are to leave the collection; missing where the collection itself is to go. */
  ids?: number[];
}

export const deletionOfCollection = (tag: string): Question => ({
  title: 'Are you sure you want to delete this collection',
  body: `${capitalizeWord(tag)} will be permanently deleted from your store`,
  button: 'Delete collection',
});
export const removalOfOne = (id: number): Question => ({
  title: 'Are you sure you want to remove this product from this collection?',
  body: 'This product will no longer be grouped with this collection',
  button: 'Remove Product',
  ids: [id],
});
export const removalOfAll = (ids: number[]): Question => ({
  title: 'Are you sure you want to remove these items from this collection',
  // Some may be ticked that a search hides.
  body: `Selected Items: ${ids.length}`,
  button: 'Remove Items',
  ids,
});
