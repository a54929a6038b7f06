/*
 * Both screens get record 2, the shipping type with its edit action.
 */
import type { Samples } from './samples';

export const samples: Samples = {
  SHIPPING_TYPE: { params: { action: 'shipping/SCREEN_EDIT_SHIPPING_TYPE', id: 2 } },
  DELIVERY_COMPANY: { params: { id: 2 } },
};
