import { queryText } from '@/utils/url';

export const REFERRAL_LIST_PAGINATION_LIMIT = 10;

const newestFirst = { limit: REFERRAL_LIST_PAGINATION_LIMIT, page: 1, orderByField: 'created_at', orderBy: 'desc' };

export const ACTIVATE_REFERRAL_PROGRAMME_URL = () => 'v2/referrals/activate';
export const GET_REFERRAL_ANALYTICS_URL = (parameters: object = {}) => `v2/referrals/analytics?${queryText(parameters)}`;
/** A parameter that is there without a value takes its default out of the query. */
export const GET_REFERRALS_URL = (parameters: object = {}) => `v2/referrals?${queryText({ ...newestFirst, ...parameters })}`;
