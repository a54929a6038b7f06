import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/state/rootState';
import { useKeptList } from '@/state/useKeptList';
import { acceptedAnswer } from '@/utils/answer';
import { setTaxTypes } from '../state/actions';
import { getFormattedTaxTypes, resolveTaxTypesFromApi } from '../state/selectors';
import { fetchTaxTypes } from './requests';

/** The newest first. */
export function useTaxTypes() {
  const dispatch = useDispatch();
  const reload = async () => {
    const { taxTypes } = acceptedAnswer(await fetchTaxTypes());
    dispatch(setTaxTypes(resolveTaxTypesFromApi(taxTypes)));
  };
  return useKeptList(useAppSelector(getFormattedTaxTypes), useAppSelector(({ tax }) => tax.taxTypes === null), reload);
}
