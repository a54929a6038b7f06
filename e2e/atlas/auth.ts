/*
 * Opens the screens for signing in and registering without a session, and the farewell in a
 * deactivated shop.
 */
import type { Samples } from './samples';

export const samples: Samples = {
  AUTH: { shop: null },
  ONBOARDING: { shop: null },
  LOGIN: { shop: null },
  REGISTER: { shop: null },
  FORGOT_PASSWORD: { shop: null },
  DELETE_ACCOUNT_SUCCESS: { shop: 'deactivated' },
};
