/*
 * Supplies the screens around entering an order, mostly with ids of sandbox records.
 */
import { SCREEN_EDIT_ORDER } from '../../src/features/orders/constants';
import type { Samples } from './samples';

/**
 * Chosen items and taxes are keyed by their own id, and an item's total has to fit its price and
 * quantity: 2 × 8200 = 16,400.
 */
export const samples: Samples = {
  ORDER: { params: { action: SCREEN_EDIT_ORDER, id: 5000 } },
  ORDER_SUCCESS: { params: { orderPage: 'https://adunnifabrics.shop.example/o/5000', order: { id: 5000 } } },
  UPDATE_ORDER_SHIPPING_INFO: { params: { id: 5000 } },
  RECORD_PAYMENT: { params: { id: 4990, customer_id: 9 } },
  SELECT_ITEM: { params: { items: { 994: { id: 994, name: 'Wine Table Runner', quantity: 2, price: '8200.00', total: 16_400 } } } },
  SELECT_TAXES: { params: { taxes: { 1: { id: 1, name: 'VAT', percent: 7.5 } } } },
};
