import { madeOf } from '@/state/recordMap';
import { taxTypeRequest, taxTypeValues } from '../logic/taxTypeForm';
import type { TaxTypeRequest } from '../types';
import { fetchTaxTypes } from './requests';

/** One that was made though its answer was lost. */
export async function findMadeTaxType(sent: TaxTypeRequest) {
  const taxType = madeOf(await fetchTaxTypes(new AbortController().signal), sent, (made) => taxTypeRequest(taxTypeValues(made)));
  return taxType && { taxType };
}
