/*
 * Two forms are opened as onboarding tasks of a launching shop; the third screen gets the text it
 * has to show.
 */
import type { Samples } from './samples';

const message = 'Your bank account is held by Adunni Fabrics. Use one in your own name to get paid.';

export const samples: Samples = {
  STORE_INFORMATION: { params: { onboarding_completion_task: true }, shop: 'launching' },
  BANK_INFORMATION: { params: { onboarding_completion_task: true }, shop: 'launching' },
  BANK_ACCOUNT_ATTENTION: { params: { message } },
};
