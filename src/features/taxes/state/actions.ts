import type { TaxState, TaxType } from '../types';

export const FETCH_ALL_TAX_TYPES = 'tax/FETCH_ALL_TAX_TYPES';

export const fetchAllTaxTypes = () => ({ type: FETCH_ALL_TAX_TYPES }) as const;
export const setTaxTypes = (taxTypes: TaxState['taxTypes']) => ({ type: 'tax/SET_TAX_TYPES', payload: { taxTypes } }) as const;
export const addTaxType = (taxType: TaxType) => ({ type: 'tax/ADD_TAX_TYPE', payload: { taxType } }) as const;
/** Changes the given fields only. */
export const updateTaxType = (taxType: Partial<TaxType> & { id: number }) => ({ type: 'tax/UPDATE_TAX_TYPE', payload: { taxType } }) as const;
export const removeTaxType = (taxTypeId: number | string) => ({ type: 'tax/REMOVE_TAX_TYPE', payload: { taxTypeId } }) as const;
