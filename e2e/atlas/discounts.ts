/*
 * Both screens get the same item type, and the selection also its calling route.
 */
import type { Samples } from './samples';

export const samples: Samples = {
  DISCOUNT_ITEM_DETAILS: { params: { id: 2, item_type: 'discount/item_type_discount' } },
  SELECT_DISCOUNT_ITEM: { params: { item_type: 'discount/item_type_discount', callerRoute: 'DISCOUNT' } },
};
