export { useShippingTypes } from './api/queries';
export { readShippingType } from './logic/readShippingType';
export { setShippingTypes } from './state/actions';
export { getFormattedShippingTypes, resolveShippingTypesFromApi } from './state/selectors';
