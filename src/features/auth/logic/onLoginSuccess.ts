/*
 * Turns the back end's answer into either a signed-in state or a message. An answer with a token
 * logs one event and fills the store step by step, the token last. One without a token leaves the
 * store as it was: a register link gets a fixed reason, anything else the problem read from the
 * answer.
 */
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { ONBOARDING_STATUS_INCOMPLETE, STORE_SETUP_STATUS_INCOMPLETE } from '@/constants/values';
import { trackEvent } from '@/services/analytics';
import { problemOf } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { setAssignedLocations, setCurrentLocation, setOnboardingStatus, setStoreSetupStatus, userOnGoogleSignin } from '@/state/global/actions';
import { setStoreInfo } from '@/state/settings/actions';
import { readStore } from '@/state/settings/read';
import { saveIdToken } from '../state/actions';
import type { AuthSession, SignInAnswer } from '../types';
import { expiryAfter } from './expiryAfter';
import { tellReason, tellRefusal } from './tellRefusal';

const { ZAVLO_GOOGLE_LOGIN, ZAVLO_LOGIN, ZAVLO_STAFF_ACCOUNT_LOGIN_SUCCESS, ZAVLO_STAFF_GOOGLE_LOGIN_SUCCESS } = AnalyticsConstants;

/**
 * A step that the shop doesn't mention counts as done, so only a flag that is present and falsy
 * marks it incomplete. With `basic_setup` false and `completed` missing, the setup status alone is
 * changed.
 */
function storeShop(store: NonNullable<AuthSession['store']>) {
  dispatch(setStoreInfo(store));
  const { basic_setup = true, completed = true } = readStore(store).meta?.onBoard ?? {};
  if (!basic_setup) dispatch(setStoreSetupStatus(STORE_SETUP_STATUS_INCOMPLETE));
  if (!completed) dispatch(setOnboardingStatus(ONBOARDING_STATUS_INCOMPLETE));
}

/** Makes a signed-in app of the answer to a password or a Google account. */
export function onLoginSuccess(answer: SignInAnswer, isGoogle: boolean) {
  const { access_token, expires_in, permissions, logged_in_location, assigned_locations, store } = answer;
  if (access_token) {
    if (isGoogle) {
      // Permissions in the answer are what tells staff from an owner here.
      void trackEvent(permissions ? ZAVLO_STAFF_GOOGLE_LOGIN_SUCCESS : ZAVLO_GOOGLE_LOGIN);
      dispatch(userOnGoogleSignin(true));
    } else {
      void trackEvent(permissions ? ZAVLO_STAFF_ACCOUNT_LOGIN_SUCCESS : ZAVLO_LOGIN);
    }
    if (logged_in_location) dispatch(setCurrentLocation(logged_in_location));
    if (assigned_locations) dispatch(setAssignedLocations(assigned_locations));
    if (store) storeShop(store);
    // Last: with the token the root leaves the sign-in screens for those that need all of the above.
    dispatch(saveIdToken(access_token, expiryAfter(expires_in), permissions));
  } else if (answer['register-link']) {
    // The link is not followed from here: the Google account has no user yet, and this function
    // only signs in.
    tellReason('This credential does not match our record');
  } else {
    tellRefusal(problemOf(answer));
  }
}
