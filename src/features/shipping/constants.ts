/** What the form of a shipping type is opened for. */
export const SCREEN_ADD_SHIPPING_TYPE = 'shipping/SCREEN_ADD_SHIPPING_TYPE';
