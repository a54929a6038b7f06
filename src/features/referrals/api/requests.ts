/*
 * Sends the referral requests through the shared REST client, with the reads' parameters in the
 * URL. Analytics pass through `acceptedAnswer` first; the other two hand back what the client
 * returns.
 */
import { internalAPIResource } from '@/services/rest';
import { acceptedAnswer } from '@/utils/answer';
import { ACTIVATE_REFERRAL_PROGRAMME_URL, GET_REFERRAL_ANALYTICS_URL, GET_REFERRALS_URL } from '../constants';
import type { ReferralAnalytics, ReferralFilters, ReferralPeriod, ReferralsPage } from '../types';

/** Gives an operation, for a query to run. */
export const getReferralAnalyticsRequest =
  (period: ReferralPeriod) =>
  async ({ signal }: { signal?: AbortSignal }) =>
    acceptedAnswer(await internalAPIResource().get<ReferralAnalytics>(GET_REFERRAL_ANALYTICS_URL(period), { signal }));
/**
 * An undefined `page` replaces the URL's default of 1 instead of falling back to it.
 */
export const fetchAllReferrals = (parameters: ReferralFilters & { page: number | undefined }, signal?: AbortSignal) =>
  internalAPIResource().get<ReferralsPage>(GET_REFERRALS_URL(parameters), { signal });
export const joinProgramme = (body: object) => internalAPIResource().post<unknown>(ACTIVATE_REFERRAL_PROGRAMME_URL(), body);
