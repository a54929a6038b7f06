import { Request } from '@/services/rest';
import { fetchOver } from '@/state/sliceRecords';
import { acceptedAnswer } from '@/utils/answer';
import { ADD_TAX_TYPE_URL, GET_TAX_TYPES_URL, REMOVE_TAX_TYPE_URL, UPDATE_TAX_TYPE_URL } from '../constants';
import { resolveTaxTypesFromApi } from '../state/selectors';
import type { TaxType, TaxTypeRequest } from '../types';

/** As the slice keeps them. An answer without a list says that there are none. */
export const fetchTaxTypes = (signal: AbortSignal) =>
  fetchOver(
    ({ tax }) => tax.taxTypes,
    async () => {
      const { taxTypes } = acceptedAnswer(await Request.get<{ taxTypes?: TaxType[] }>({ path: GET_TAX_TYPES_URL(), signal }));
      return resolveTaxTypesFromApi(taxTypes);
    },
  );

// Both are done if the answer brings the record.
export const performAddtaxType = (body: TaxTypeRequest) => Request.post<{ taxType?: TaxType }>({ path: ADD_TAX_TYPE_URL(), body });
export const performUpdatetaxType = (id: number, body: TaxTypeRequest) => Request.put<{ taxType?: TaxType }>({ path: UPDATE_TAX_TYPE_URL(id), body });

export const deleteTaxType = (id: number) => Request.delete<{ success?: boolean }>({ path: REMOVE_TAX_TYPE_URL(id) });

/** One as it is by now, for a save that sends all of it. That it is gone is for the save to find out. */
export const newestTaxType = async (known: TaxType) => (await fetchTaxTypes(new AbortController().signal))[known.id] ?? known;
