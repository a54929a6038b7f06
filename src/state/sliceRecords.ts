import { dispatch, stateNow } from './dispatch';
import { withChangesSince, withoutShop, type Kept, type RecordMap } from './recordMap';
import type { RootState } from './rootState';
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
 * All are then fetched again: a first record that is kept by itself would pass for all there are.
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

/** Fetches all of them. What was saved or deleted while the answer was on its way holds over it: `fetchOver(({ tax }) => tax.taxTypes, request)`. */
export async function fetchOver<Item>(kept: (state: RootState) => Kept<Item>, request: () => Promise<RecordMap<Item>>): Promise<RecordMap<Item>> {
  const before = kept(stateNow());
  const fetched = await request();
  return withChangesSince(before, kept(stateNow()), fetched);
}
