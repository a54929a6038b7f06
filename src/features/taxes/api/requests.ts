import { internalAPIResource, Request } from '@/services/rest';
import { fetchOver } from '@/state/sliceRecords';
import { acceptedAnswer } from '@/utils/answer';
import { ADD_TAX_TYPE_URL, GET_TAX_TYPES_URL, REMOVE_TAX_TYPE_URL, UPDATE_TAX_TYPE_URL } from '../constants';
import { resolveTaxTypesFromApi } from '../state/selectors';
import type { TaxType, TaxTypeRequest } from '../types';

interface TaxTypes {
  taxTypes?: TaxType[];
}

/** As the slice keeps them. An answer without a list says that there are none. */
const taxTypesIn = (request: () => Promise<TaxTypes | undefined | false>) =>
  fetchOver(
    ({ tax }) => tax.taxTypes,
    async () => resolveTaxTypesFromApi(acceptedAnswer(await request()).taxTypes),
  );
export const fetchTaxTypes = (signal: AbortSignal) => taxTypesIn(() => Request.get<TaxTypes>({ path: GET_TAX_TYPES_URL(), signal }));
// The same in the background: nobody is told of a lost connection.
export const fetchTaxTypesSilently = (signal: AbortSignal) => taxTypesIn(() => internalAPIResource().get<TaxTypes>(GET_TAX_TYPES_URL(), { signal }));

// Both are done if the answer brings the record.
export const performAddtaxType = (body: TaxTypeRequest) => Request.post<{ taxType?: TaxType }>({ path: ADD_TAX_TYPE_URL(), body });
export const performUpdatetaxType = (id: number, body: TaxTypeRequest) => Request.put<{ taxType?: TaxType }>({ path: UPDATE_TAX_TYPE_URL(id), body });

export const deleteTaxType = (id: number) => Request.delete<{ success?: boolean }>({ path: REMOVE_TAX_TYPE_URL(id) });

/** One as it is by now, for a save that sends all of it. That it is gone is for the save to find out. */
export const newestTaxType = async (known: TaxType) => (await fetchTaxTypes(new AbortController().signal))[known.id] ?? known;
