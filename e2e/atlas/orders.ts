/*
 * Opens an order by its id, but hands the invoice note over whole, as HTML.
 */
import type { Samples } from './samples';

export const samples: Samples = {
  ORDER_DETAILS: { params: { id: 5000 } },
  EDIT_INVOICE_NOTE: { params: { note: { id: 1, title: 'Returns', content: '<p>Unworn pieces can be exchanged <b>within 7 days</b>.</p>', active: 1 } } },
};
