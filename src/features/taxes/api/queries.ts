import { useSliceList } from '@/services/useSliceList';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { setTaxTypes } from '../state/actions';
import { getFormattedTaxTypes } from '../state/selectors';
import { fetchTaxTypes } from './requests';

/** The newest first. */
export function useTaxTypes() {
  const rows = useAppSelector((state) => state.tax.taxTypes && getFormattedTaxTypes(state));
  return useSliceList(rows, async (signal) => {
    dispatch(setTaxTypes(await fetchTaxTypes(signal)));
  });
}
