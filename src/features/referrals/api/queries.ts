/*
 * Gives the referral screens their two reads, the analytics of a period and the paged list, each
 * cached under its own query key. The shop's id goes into the analytics key only: it keeps one
 * shop's figures apart from another's, but the request doesn't carry it.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { queryKey } from '@/services/queryKey';
import { usePagedQuery } from '@/services/usePagedQuery';
import { REFERRAL_LIST_PAGINATION_LIMIT } from '../constants';
import type { ReferralFilters, ReferralPeriod } from '../types';
import { fetchAllReferrals, getReferralAnalyticsRequest } from './requests';

/** While another period loads, `data` is still that of the one before. */
export const useReferralAnalytics = ({ to, from, store_id }: ReferralPeriod & { store_id: number | undefined }) =>
  useQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_REFERRAL_ANALYTICS, { to, from, store_id }),
    queryFn: getReferralAnalyticsRequest({ from, to }),
    placeholderData: keepPreviousData,
  });

/** The newest first. */
export const useReferrals = (filters: ReferralFilters) =>
  usePagedQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_REFERRALS, filters),
    // Filters are spread after the page, so one named `page` would win over it.
    fetchPage: (page, signal) => fetchAllReferrals({ page, ...filters }, signal),
    pageOf: ({ referrals }) => referrals,
    pageSize: REFERRAL_LIST_PAGINATION_LIMIT,
  });
