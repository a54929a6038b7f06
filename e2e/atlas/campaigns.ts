/*
 * Gives the campaign screens their parameters; both screens of the credit purchase share one plan.
 */
import type { Samples } from './samples';

const plan = { id: 4, name: '10,000 Credits', price: 42_000, currency: null, credits: 10_000 };

export const samples: Samples = {
  CAMPAIGN_DETAILS: { params: { id: 14 } },
  CONFIRM_PURCHASE_MESSAGING_CREDIT: { params: { plan } },
  PURCHASE_MESSAGING_CREDIT_SUCCESS: { params: { plan, authorization_url: 'https://pay.example/1' } },
};
