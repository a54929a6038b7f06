import { dispatch } from './dispatch';
import { withoutShop } from './recordMap';
import type { StoreAction } from './slice';

interface SliceActions<Item> {
  add: (record: Item) => StoreAction;
  update: (record: Item) => StoreAction;
  remove: (id: number) => StoreAction;
  fetchAll: () => StoreAction;
}

/**
 * Records that a slice holds whole. An area's `api/kept.ts` tells it of every one that was saved or deleted:
 *
 *   const taxTypes = sliceRecords({ add: addTaxType, update: updateTaxType, remove: removeTaxType, fetchAll: fetchAllTaxTypes });
 *
 * All are then fetched again: a list that was asked for before the change may still be on its way, and would undo it; and a first record that
 * is kept by itself would pass for all there are.
 */
export const sliceRecords = <Item extends object>({ add, update, remove, fetchAll }: SliceActions<Item>) => ({
  /** With what the answer brings of the record; without one after a change whose answer was lost. */
  saved: (record?: Item, isNew = false): void => {
    if (record) dispatch((isNew ? add : update)(withoutShop(record)));
    dispatch(fetchAll());
  },
  deleted: (id: number): void => {
    dispatch(remove(id));
    dispatch(fetchAll());
  },
});
