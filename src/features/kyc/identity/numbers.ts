/*
 * Holds the texts, rules and requests of the two identity numbers in one table, from which
 * `IdentityNumberStep` reads the entry for its `kind`. The entries must keep the same shape, since
 * the step uses either without asking which it has.
 */
import { object, string } from 'yup';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { verifyBvn, verifyNIN } from '../api/requests';
import { BVNGEXP } from '../constants';

const { ZAVLO_BVN_VERIFICATION_SUCCESS, ZAVLO_BVN_VERIFICATION_FAILURE, ZAVLO_NIN_VERIFICATION_SUCCESS, ZAVLO_NIN_VERIFICATION_FAILURE } = AnalyticsConstants;

const wrong = 'Must be 11 digits';
/**
 * Only the message for a missing number differs. Both numbers share one pattern, so ten digits, or
 * eleven with a space among them, are refused alike.
 */
const schemaFor = (missing: string) => object({ number: string().required(missing).matches(BVNGEXP, wrong) });

/**
 * These two wrap the digits in the field that each request expects, so that both can be called
 * with a plain string.
 */
const verifyBVNAction = (bvn: string) => verifyBvn({ bvn });
const verifyNINAction = (nin: string) => verifyNIN({ nin });

/** The two numbers that say who the owner is, and all in which their checks differ. */
export const identityNumbers = {
  bvn: {
    title: 'BVN Verification',
    subtitle: 'Enter your BVN number to continue',
    /** To dial, for owners who don't know the number. */
    code: '*565*0#',
    help: 'to get your BVN from your registered line',
    label: 'Enter BVN',
    schema: schemaFor('BVN is required'),
    verify: verifyBVNAction,
    failure: 'We couldn’t verify your Bank Verification Number (BVN)',
    events: { success: ZAVLO_BVN_VERIFICATION_SUCCESS, failure: ZAVLO_BVN_VERIFICATION_FAILURE },
  },
  nin: {
    title: 'NIN Verification',
    subtitle: 'Enter your NIN number to continue',
    code: '*346#',
    help: 'to get your NIN from your registered line',
    label: 'Enter NIN',
    schema: schemaFor('NIN is required'),
    verify: verifyNINAction,
    failure: 'We couldn’t verify your NIN',
    events: { success: ZAVLO_NIN_VERIFICATION_SUCCESS, failure: ZAVLO_NIN_VERIFICATION_FAILURE },
  },
};
