export { useShippingTypes } from './api/queries';
export { SampleHint } from './list/SampleHint';
export { readShippingType } from './logic/readShippingType';
export { shippingTypeTexts } from './list/shippingTypeTexts';
export { setShippingTypes } from './state/actions';
export { getFormattedShippingTypes, resolveShippingTypesFromApi } from './state/selectors';
