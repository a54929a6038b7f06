import { useKeptList } from '@/services/useKeptList';
import { useAppSelector } from '@/state/rootState';
import { getFormattedTaxTypes } from '../state/selectors';
import { reloadTaxTypes } from './kept';

/** The newest first. */
export const useTaxTypes = () => useKeptList(useAppSelector(getFormattedTaxTypes), useAppSelector(({ tax }) => tax.taxTypes === null), reloadTaxTypes);
