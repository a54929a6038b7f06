import { useSliceList } from '@/services/useSliceList';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { acceptedAnswer } from '@/utils/answer';
import { setTaxTypes } from '../state/actions';
import { getFormattedTaxTypes, resolveTaxTypesFromApi } from '../state/selectors';
import { fetchTaxTypes } from './requests';

/** The newest first. */
export function useTaxTypes() {
  const rows = useAppSelector((state) => state.tax.taxTypes && getFormattedTaxTypes(state));
  return useSliceList(rows, async (signal) => {
    const { taxTypes } = acceptedAnswer(await fetchTaxTypes(signal));
    dispatch(setTaxTypes(resolveTaxTypesFromApi(taxTypes)));
  });
}
