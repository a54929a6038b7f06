import { dispatch } from '@/state/dispatch';
import { withoutShop } from '@/state/recordMap';
import { addTaxType, fetchAllTaxTypes, removeTaxType, updateTaxType } from '../state/actions';
import type { TaxType } from '../types';

/** To be called after every change of a tax type, with what the answer brings of it, also after one whose answer was lost. */
export function refreshTaxTypes(saved?: TaxType, isNew = false): void {
  if (saved) dispatch((isNew ? addTaxType : updateTaxType)(withoutShop(saved)));
  dispatch(fetchAllTaxTypes());
}

export function forgetDeletedTaxType(id: number): void {
  dispatch(removeTaxType(id));
  dispatch(fetchAllTaxTypes());
}
