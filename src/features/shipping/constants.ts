import type { ShippingTypeRecord } from './types';

/** What the form of a shipping type is opened for. A sample is never changed: saving it makes a new shipping type. */
export const SCREEN_ADD_SHIPPING_TYPE = 'shipping/SCREEN_ADD_SHIPPING_TYPE';
export const SCREEN_EDIT_SHIPPING_TYPE = 'shipping/SCREEN_EDIT_SHIPPING_TYPE';
export const SCREEN_EDIT_SAMPLE_SHIPPING_TYPE = 'shipping/SCREEN_EDIT_SAMPLE_SHIPPING_TYPE';

export const GET_SHIPPING_TYPES_URL = (locationId: number) => `shippings?location_id=${locationId}`;
export const ADD_SHIPPING_TYPE_URL = () => 'shippings';
export const UPDATE_SHIPPING_TYPE_URL = (id: number | string) => `shippings/${id}`;
export const REMOVE_SHIPPING_TYPE_URL = (id: number | string) => `shippings/${id}`;
export const GET_DELIVERYCOMPANIES_URL = () => 'logistics/companies';
export const SEND_PICKUPREQUEST_URL = () => 'logistics/pickup';

/** What a shop without shipping types is shown in their place. */
export const sampleShippingTypes: readonly ShippingTypeRecord[] = [
  { id: 1, name: 'FREE SHIPPING', price: '0.00', price_formatted: '₦0.00', description: "For when you're feeling like doing giveaway :)", isSample: true },
  {
    id: 2,
    name: 'FLAT RATE',
    price: '1000.00',
    price_formatted: '₦1000.00',
    isSample: true,
    description: "Shipping rates that apply to everyone, no matter what you're buying or where from",
  },
  {
    id: 3,
    name: 'Customer Pick-up',
    price: '0.00',
    price_formatted: '₦0.00',
    isSample: true,
    description:
      "You don't need to pay anything if you're coming to pick up from our store. Make sure you have enough transport for yourself to and fro, tho :)",
  },
];
