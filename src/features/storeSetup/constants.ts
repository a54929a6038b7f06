/** Below the back end's base address. */
export const STORE_SETUP_URL = () => 'auth/setup-store';
export const UPDATE_STORE_SETUP_URL = () => 'auth/update-store';
export const PREVALIDATE_STORE_SETUP_URL = () => 'auth/setup-store/prevalidate';
export const BASIC_STORE_SETUP_URL = () => 'auth/setup-store/basic_setup';
export const IMPORT_SAMPLES_URL = () => 'bootstrap/demo';

/** What a shop still needs before its website can be launched, in this order. */
export const STEPS_TO_COMPLETE_ONBOARDING = {
  /** With the online payment method. */
  ADD_BANK_DETAILS: 1,
  COMPLETE_STORE_INFORMATION: 2,
  ADD_SHIPPING_PRICE: 3,
  ADD_PRODUCT_TO_STORE: 4,
} as const;
