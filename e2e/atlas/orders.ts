import { SCREEN_EDIT_ORDER } from '../../src/features/orders/constants';
import type { Samples } from './samples';

export const samples: Samples = {
  ORDER_DETAILS: { params: { id: 5000 } },
  EDIT_INVOICE_NOTE: { params: { note: { id: 1, title: 'Returns', content: '<p>Unworn pieces can be exchanged <b>within 7 days</b>.</p>', active: 1 } } },
  ORDER: { params: { action: SCREEN_EDIT_ORDER, id: 5000 } },
  ORDER_SUCCESS: { params: { orderPage: 'https://adunnifabrics.shop.example/o/5000', order: { id: 5000 } } },
  UPDATE_ORDER_SHIPPING_INFO: { params: { id: 5000 } },
  RECORD_PAYMENT: { params: { id: 4990, customer_id: 9 } },
};
