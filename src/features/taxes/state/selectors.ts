import { createSelector } from 'reselect';
import { mapOf, newestFirst, recordsIn } from '@/state/recordMap';
import type { RootState } from '@/state/rootState';
import type { TaxType } from '../types';

export const getAllTaxTypes = ({ tax }: RootState) => recordsIn(tax.taxTypes);
export const getFormattedTaxTypes = createSelector(getAllTaxTypes, newestFirst<TaxType>);

export const resolveTaxTypesFromApi = mapOf<TaxType>;
