import type { Page } from '@/services/usePagedQuery';

/** Days as "2024-03-05"; without them it is all time. */
export interface ReferralPeriod {
  from?: string;
  to?: string;
}
export interface ReferralFilters extends ReferralPeriod {
  status?: 'pending' | 'successful';
}

type Amount = number | string | null;
/** What the programme has brought in a period. */
export interface ReferralAnalytics {
  /** The balance, in naira. */
  pending_payment?: Amount;
  total_earned?: Amount;
  total_referrals?: Amount;
  earned_referrals?: Amount;
  pending_referrals?: Amount;
}

/** Another merchant whom the shop has brought. */
export interface Referral {
  id: number;
  referral_name?: string | null;
  status?: string | null;
  name?: string | null;
  phone?: string | null;
  created_at?: string;
}

export interface ReferralsPage {
  referrals: Page<Referral>;
}
