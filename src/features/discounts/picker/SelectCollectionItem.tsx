/*
 * Shows a collection as a row to tick in the picker, with its title and number of products. One
 * picked item serves both to look up the tick and to toggle it, so the two can't disagree.
 */
import { memo } from 'react';
import { TickRow } from '@/components/lists/TickRow';
import { useIsChosen, type Selection } from '@/components/lists/useSelection';
import { readCollection } from '@/features/products/public';
import type { Collection } from '@/features/products/types';
import { ItemFace } from '../items/ItemFace';
import { pickedItem, type PickedItem } from '../logic/items';

/**
 * Memoised: a new selection object or collection record renders the row again.
 */
export const SelectCollectionItem = memo(({ collection, selection }: { collection: Collection; selection: Selection<PickedItem> }) => {
  const { id, tag, products_count } = readCollection(collection);
  const item = pickedItem('collection', id);
  return (
    <TickRow isTicked={useIsChosen(selection, item.id)} handlePress={() => selection.toggle(item)}>
      <ItemFace name={tag} about={`${products_count} Products`} />
    </TickRow>
  );
});
