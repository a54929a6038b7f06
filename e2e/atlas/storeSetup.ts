/*
 * Matches each step of setting up a store with a shop that has got that far. The first four
 * screens need a new shop and the next two a launching one; the last three name none and so open
 * in the busy shop.
 */
import type { Samples } from './samples';

export const samples: Samples = {
  STORE_SETUP_HOME: { shop: 'new' },
  STORE_SETUP_GET_STARTED_V2: { shop: 'new' },
  STORE_SETUP_STEP1V2: { shop: 'new' },
  BASIC_STORE_SET_UP_SUCCESS: { shop: 'new' },
  STEP_TO_ACTIVATE_WEBSITE: { shop: 'launching', params: { firstTimeInApp: true } },
  ENABLE_PAYMENT_METHOD: { shop: 'launching', params: { onboarding_completion_task: true } },
  FIRST_DISCOUNT_SUCCESS: { params: { discount: { id: 2, url: 'https://adunni.shop.example/discounts/1' } } },
  FIRST_COUPON_SUCCESS: { params: { coupon: { id: 1, code: 'ANKARA10' } } },
  ONBOARDING_DASHBOARD: { params: { stage: 2, product: { id: 1, title: 'Indigo Adire', price: 8000, url: 'https://adunni.shop.example/products/1' } } },
};
