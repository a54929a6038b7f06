import type { ShippingState, ShippingTypeRecord } from '../types';

export const FETCH_ALL_SHIPPING_TYPES = 'shipping/FETCH_ALL_SHIPPING_TYPES';
export const FETCH_ALL_DELIVERY_COMPANIES = 'shipping/FETCH_ALL_DELIVERY_COMPANIES';

/** Fetches those of the current location. */
export const fetchAllShippingTypes = () => ({ type: FETCH_ALL_SHIPPING_TYPES }) as const;
export const setShippingTypes = (shippingTypes: ShippingState['shippingTypes']) =>
  ({ type: 'shipping/SET_SHIPPING_TYPES', payload: { shippingTypes } }) as const;
export const addShippingType = (shippingType: ShippingTypeRecord) => ({ type: 'shipping/ADD_SHIPPING_TYPE', payload: { shippingType } }) as const;
/** Changes the given fields only. */
export const updateShippingType = (shippingType: Partial<ShippingTypeRecord> & { id: number }) =>
  ({ type: 'shipping/UPDATE_SHIPPING_TYPE', payload: { shippingType } }) as const;
export const removeShippingType = (shippingTypeId: number | string) => ({ type: 'shipping/REMOVE_SHIPPING_TYPE', payload: { shippingTypeId } }) as const;

export const fetchAllDeliveryCompanies = () => ({ type: FETCH_ALL_DELIVERY_COMPANIES }) as const;
export const setDeliveryCompanies = (deliveryCompanies: ShippingState['deliveryCompanies']) =>
  ({ type: 'shipping/SET_DELIVERY_COMPANIES', payload: { deliveryCompanies } }) as const;
