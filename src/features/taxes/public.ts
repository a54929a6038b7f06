export { useTaxTypes } from './api/queries';
export { readTaxType } from './logic/readTaxType';
export { taxTypeTexts } from './list/taxTypeTexts';
export { setTaxTypes } from './state/actions';
export { getFormattedTaxTypes, resolveTaxTypesFromApi } from './state/selectors';
