import { dispatch } from '@/state/dispatch';
import { withoutShop } from '@/state/recordMap';
import { addShippingType, fetchAllShippingTypes, removeShippingType, updateShippingType } from '../state/actions';
import type { ShippingTypeRecord } from '../types';

/**
 * To be called after every change of a shipping type, with what the answer brings of it, also after one whose answer was lost. All are
 * fetched again: a list that was asked for before the change may still be on its way, and would undo it.
 */
export function refreshShippingTypes(saved?: ShippingTypeRecord, isNew = false): void {
  if (saved) dispatch((isNew ? addShippingType : updateShippingType)(withoutShop(saved)));
  dispatch(fetchAllShippingTypes());
}

export function forgetDeletedShippingType(id: number): void {
  dispatch(removeShippingType(id));
  dispatch(fetchAllShippingTypes());
}
