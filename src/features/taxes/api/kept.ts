import { withoutShop } from '@/state/recordMap';
import { store } from '@/state/store';
import { acceptedAnswer } from '@/utils/answer';
import { addTaxType, removeTaxType, setTaxTypes, updateTaxType } from '../state/actions';
import { resolveTaxTypesFromApi } from '../state/selectors';
import type { TaxType } from '../types';
import { fetchTaxTypes } from './requests';

/** For a tax type that was added or changed, as the back end answered it. */
export function keepSavedTaxType(saved: TaxType, isNew: boolean) {
  store.dispatch(isNew ? addTaxType(withoutShop(saved)) : updateTaxType(saved));
}

export function forgetDeletedTaxType(id: number) {
  store.dispatch(removeTaxType(id));
}

/** An answer without any empties the list; a failure changes nothing and rejects. */
export async function reloadTaxTypes() {
  const { taxTypes } = acceptedAnswer(await fetchTaxTypes());
  store.dispatch(setTaxTypes(resolveTaxTypesFromApi(taxTypes)));
}
