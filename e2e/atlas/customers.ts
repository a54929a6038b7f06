/*
 * Names an existing customer and group; CUSTOMER also needs the action for editing.
 */
import type { Samples } from './samples';

export const samples: Samples = {
  CUSTOMER: { params: { action: 'customers/SCREEN_EDIT_CUSTOMER', id: 2000 } },
  CUSTOMER_DETAILS: { params: { id: 2000 } },
  CUSTOMER_GROUP_DETAILS: { params: { id: 12 } },
  CUSTOMER_GROUP: { params: { id: 12 } },
};
