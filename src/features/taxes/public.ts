export { useTaxTypes } from './api/queries';
export { readTaxType } from './logic/readTaxType';
export { setTaxTypes } from './state/actions';
export { getFormattedTaxTypes, resolveTaxTypesFromApi } from './state/selectors';
