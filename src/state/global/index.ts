/*
 * Gathers the global area under a few names, so that other areas import from here and not from its
 * single modules. The worker and the requests are not among them.
 */
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { countries } from '@/constants/countries';
import { currencies } from '@/constants/currencies';
import { QUERY_KEYS } from '@/constants/queryKeys';
import * as values from '@/constants/values';
import * as lookups from '@/utils/lookups';
import * as selectors from './selectors';

export * as GlobalActions from './actions';
export const GlobalConstants = { ...values, AnalyticsConstants, countries, currencies, QUERY_KEYS };
export { GlobalReducer } from './reducer';
/**
 * The later spread wins: a lookup named like a selector would hide it.
 */
export const GlobalSelectors = { ...selectors, ...lookups };
export * as GlobalUtils from './phoneNumber';
