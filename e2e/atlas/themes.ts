/*
 * Most theme screens take a numeric id, but NEW_STORE_THEME an index as text; preview, payment and
 * result share theme 12.
 */
import type { Samples } from './samples';

export const samples: Samples = {
  NEW_STORE_THEME: { params: { index: '1' } },
  MY_THEME_PREVIEW: { params: { id: 14 } },
  MORE_THEME_PREVIEW: { params: { id: 12 } },
  PAYSTACK_WEBVIEW: { params: { url: 'http://localhost/outside/pay/1', themePurchasedId: 12 } },
  THEME_PURCHASE_STATUS: { params: { id: 12, type: 'success' } },
};
